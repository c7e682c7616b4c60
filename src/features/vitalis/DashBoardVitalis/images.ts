import type { PictureProps } from '@/ui/photos/Picture';

/** The server names the picture of a pathway. `scripts/pictures/wheel.mjs` draws them. */
export const LandingVitalisImages: Record<string, PictureProps['source']> = {
  AllVitalis: require('./pictures/AllVitalis.svg'),
  PreventionEarlyDignosis: require('./pictures/PreventionEarlyDignosis.svg'),
  AccessToTreatment: require('./pictures/AccessToTreatment.svg'),
  OngoingCare: require('./pictures/OngoingCare.svg'),
  FinancialSupport: require('./pictures/FinancialSupport.svg'),
};
