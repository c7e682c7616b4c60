/*
 * Shows the intro with the consent texts and, once `FirstVisit` reports the visit, sends the user
 * either to the patient picker or to the mode picker.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { dailyConsent } from '@/features/vitalis/Assessments/dailyConsent';
import { FirstVisit } from '@/features/vitalis/Assessments/FirstVisit';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import type { ConsultationJourneyParams } from './journey';

type Props = StaticScreenProps<ConsultationJourneyParams | undefined>;

/** The free consultation's intro screen; the mode picker follows unless a mode is already chosen. */
export default function FreeDoctorSplash({ route }: Props) {
  const { translate } = useLocalization();
  // `title` falls back to `nextRoute` only when it is undefined: `nextRoute` 'chat' without a
  // title gives the title 'chat', while a given title is kept. Without `nextRoute` the mode picker
  // opens with no parameters at all.
  const { nextRoute, title = nextRoute } = route.params ?? {};
  return (
    <FirstVisit
      {...dailyConsent(translate)}
      category="Free Doctor Consultation"
      subCategory="Doctor consultation"
      headerTitle={translate('freedoctorconsultation', 'free_doctor_consultation')}
      description={translate('freedoctorconsultation', 'splash_content')}
      splashImage={require('./pictures/freeDoctorSplash.svg')}
      onVisited={() =>
        nextRoute ? open('DoctorSelectMember', { ...route.params, title }) : open('FreeDoctorConsultation')
      }
    />
  );
}
