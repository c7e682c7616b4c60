import { open } from '@/state/navigation';
import type { ConsultationJourneyParams } from './journey';
import { useBooking } from './useBooking';
import { useConsent } from './useConsent';

/**
 * Behind shortcuts and cards: a consultation that the member knows begins with the consent. One with a mode goes on
 * with the choice of the patient, a specialist's with the booking page, of which `onBooking` is told.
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
