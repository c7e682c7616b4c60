import { useState } from 'react';
import { emit } from '@/base/events';
import { determineEffectiveMembershipType, visited } from '@/base/profile';
import { DisclaimerModal } from '@/features/vitalis/FreeDoctorConsultation/DisclaimerModal';
import { useAuth } from '@/state/AuthProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import type { SelectedProfile } from './selectedProfile';

type Props = {
  isGood: boolean;
  texts: Record<'MyHealth' | 'FreeDoctorUpgradeSplash' | 'FreeDoctorConsultation', string>;
  /** The patient, if a consultation follows. */
  person: Pick<SelectedProfile, 'firstName' | 'lastName' | 'relationship' | 'id'>;
  onLeave?: () => void;
};

/**
 * The next step after a result: other assessments if it is good, otherwise a doctor, or an upgrade if the tier has no
 * consultation.
 */
export function NextStep({ isGood, texts, person, onLeave }: Props) {
  const { profile } = useAuth();
  const [isConsenting, setIsConsenting] = useState(false);
  const hide = () => setIsConsenting(false);
  const isPremium = determineEffectiveMembershipType(profile)?.toLowerCase() === 'premium';
  const next = isGood ? 'MyHealth' : isPremium ? 'FreeDoctorConsultation' : 'FreeDoctorUpgradeSplash';

  function goOn() {
    onLeave?.();
    emit('refreshMyHealthList');
    if (next !== 'FreeDoctorConsultation') open(next, { isAssessment: true });
    else if (visited(profile, 'Free Doctor Consultation')) setIsConsenting(true);
    else open('FreeDoctorSplash', { isAssessment: true, ...person });
  }
  return (
    <>
      <OrvantaButton isFullWidth text={texts[next]} onPress={goOn} />
      <DisclaimerModal
        isVisible={isConsenting}
        onPressClose={hide}
        onPressBackdrop={hide}
        onPressContinue={() => {
          hide();
          open('FreeDoctorConsultation', { isAssessment: true, ...person });
        }}
      />
    </>
  );
}
