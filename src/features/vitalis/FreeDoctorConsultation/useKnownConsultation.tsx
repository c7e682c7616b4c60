import { open } from '@/state/navigation';
import type { ConsultationJourneyParams } from './journey';
import { useBooking } from './useBooking';
import { useConsent } from './useConsent';

/**
 * Starts a consultation that the member has used before, from a shortcut or card. After the consent, one with a mode
 * opens the patient picker; a specialist's opens the booking page and calls `onBooking`.
 */
export function useKnownConsultation(onBooking?: (isOpen: boolean) => void, bookingScript?: string) {
  const { ask, consentSheet } = useConsent();
  const { book, bookingSheet } = useBooking({ onClose: () => onBooking?.(false), customScript: bookingScript });

  const enter = ({ nextRoute, endConsultationRoute }: ConsultationJourneyParams = {}) =>
    ask(() => {
      if (nextRoute)
        return open('DoctorSelectMember', {
          title: nextRoute,
          prevRouteFreeDoctor: 'dashboard',
          endConsultationRoute,
        });
      onBooking?.(true);
      book();
    });
  return {
    enter,
    sheets: (
      <>
        {consentSheet}
        {bookingSheet}
      </>
    ),
  };
}
