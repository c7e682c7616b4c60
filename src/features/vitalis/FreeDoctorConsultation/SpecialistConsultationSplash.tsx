/*
 * Joins the intro screen to the booking hook: finishing the intro calls `book`, and `bookingSheet`
 * has to be rendered here, beside the intro, for the booking page to appear.
 */
import { dailyConsent } from '@/features/vitalis/Assessments/dailyConsent';
import { FirstVisit } from '@/features/vitalis/Assessments/FirstVisit';
import { useLocalization } from '@/state/LocalizationProvider';
import { returnTo } from '@/state/navigation';
import { useBooking } from './useBooking';

/**
 * The specialist consultation's intro screen; the booking page opens over it. The dashboard shows the notice after it
 * closes.
 */
export default function SpecialistConsultationSplash() {
  const { translate } = useLocalization();
  // Closing the booking page leaves this screen, so the notice cannot be shown here; the flag
  // travels to the dashboard as a route parameter. The hook's own toast is switched off.
  const { book, bookingSheet } = useBooking({
    onClose: () => returnTo('dashboard', { showSpecialistQuitModal: true }),
    isToastShown: false,
  });
  return (
    <>
      <FirstVisit
        {...dailyConsent(translate)}
        category="Specialist Consultation"
        subCategory="Doctor consultation"
        mustBeStored={false}
        headerTitle={translate('freedoctorconsultation', 'specialist_doctor_consultation')}
        description={translate('freedoctorconsultation', 'specialist_splash_content')}
        splashImage={require('./pictures/specialistSplash.svg')}
        onVisited={book}
      />
      {bookingSheet}
    </>
  );
}
