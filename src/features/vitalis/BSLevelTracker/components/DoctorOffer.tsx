/*
 * Joins the alert about a dangerous level to the ways of reaching a doctor. The caller decides
 * when the alert shows, while the disclaimer's visibility is kept here, since it appears only
 * after the alert's main button is pressed.
 */
import { useState } from 'react';
import { determineEffectiveMembershipType, visited } from '@/base/profile';
import { DisclaimerModal } from '@/features/vitalis/FreeDoctorConsultation/DisclaimerModal';
import { useAuth } from '@/state/AuthProvider';
import { useLeadGen } from '@/state/LeadGenProvider';
import { open } from '@/state/navigation';
import type { TrackedPerson } from '../person';
import { MaxBloodSugarAlert } from './MaxBloodSugarAlert';

type Props = { isVisible: boolean; patient: TrackedPerson; onClose: () => void };

/** Offers a doctor's consultation after a dangerous level. */
export function DoctorOffer({ isVisible, patient, onClose }: Props) {
  const { profile } = useAuth();
  const { setExitNav } = useLeadGen();
  const [isAsked, setAsked] = useState(false);
  const isPremium = determineEffectiveMembershipType(profile)?.toLowerCase() === 'premium';
  const { firstName, lastName, relationship, id } = patient;
  // Only these four fields travel as navigation parameters; the rest of the patient, such as the
  // photo, stays behind.
  const person = { firstName, lastName, relationship, id };

  // Closes the alert first, then takes one of three ways: the upgrade screen without premium, the
  // disclaimer if the consultation was visited before, or else its splash screen.
  function navigateToFreeDoctor() {
    onClose();
    setExitNav('BSLRecord'); // an upgrade started from here returns to the form
    if (!isPremium) open('FreeDoctorUpgradeSplash', { isAssessment: true, ...person });
    else if (visited(profile, 'Free Doctor Consultation')) setAsked(true);
    else open('FreeDoctorSplash', { isAssessment: true, ...person });
  }
  return (
    <>
      <MaxBloodSugarAlert
        showAlert={isVisible}
        isPremiumUser={isPremium}
        onPrimaryBtnPress={navigateToFreeDoctor}
        onSecondaryBtnPress={() => open('Home')}
        onPressClose={onClose}
      />
      <DisclaimerModal
        isVisible={isAsked}
        onPressClose={() => setAsked(false)}
        onPressBackdrop={() => setAsked(false)}
        onPressContinue={() => {
          // Hidden before navigating, so that the disclaimer is not still open if the user comes
          // back to this screen.
          setAsked(false);
          open('FreeDoctorConsultation', person);
        }}
      />
    </>
  );
}
