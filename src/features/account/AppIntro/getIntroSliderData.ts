import type { useLocalization } from '@/state/LocalizationProvider';
import { BpCheckSvg, DoctorSvg, MedicineSvg } from './components/drawings';

const cards = [
  { name: 'consult_doctor', SvgImage: DoctorSvg },
  { name: 'health_risk', SvgImage: BpCheckSvg },
  { name: 'medication', SvgImage: MedicineSvg },
] as const;

export type IntroSliderCard = ReturnType<typeof getIntroSliderData>[number];

export const getIntroSliderData = (translate: ReturnType<typeof useLocalization>['translate']) =>
  cards.map(({ name, SvgImage }, index) => ({
    id: index + 1,
    heading: translate('appintro', `${name}_title`),
    subTitle: translate('appintro', `${name}_content`),
    SvgImage,
  }));
