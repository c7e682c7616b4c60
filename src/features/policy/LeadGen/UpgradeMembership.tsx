/*
 * Asks for a policy number and then a date of birth, one step at a time, and sends both with the
 * profile's uuid. useSteps receives the step list and send, and returns the current step's key,
 * its title, the answers and the handlers. The key picks the component to show. A successful
 * request opens UpgradeMembershipFeedback; after a failure the user stays on this screen.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { StatusBar } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { tryLater } from '@/features/account/TolLogin/tryLater';
import { responseOf } from '@/services/failure';
import { upgradeMembershipRequest } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useSteps } from '@/state/hooks/useSteps';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, returnTo } from '@/state/navigation';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderWithPageReference } from '@/ui/headers/HeaderWithPageReference';
import { FreshStep } from '@/ui/pages/Appear/FreshStep';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { LeadDob } from './components/LeadDob';
import { LeadPolicy } from './components/LeadPolicy';
import { QuitAlert } from './components/QuitAlert';
import { getUpgradeMembershipData, type UpgradeAnswers } from './getUpgradeMembershipData';

type Props = StaticScreenProps<{ /** The route to go to on quit. */ nav?: string } | undefined>;

/** Requests a membership upgrade for a policy holder; the insurer decides later. */
export default function UpgradeMembership({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const run = useOneAtATime();
  const [isQuitting, setIsQuitting] = useState(false);

  // Takes the collected answers under their step names; policy is sent as policyNumber.
  const send = ({ policy, dob }: UpgradeAnswers) =>
    run(async (isStillOpen) => {
      try {
        await upgradeMembershipRequest({ uuid: profile?.uuid, policyNumber: policy, dob });
        // The user may have quit during the request, in which case nothing opens.
        if (isStillOpen()) open('UpgradeMembershipFeedback');
      } catch (failure) {
        // With a response of any status, the toast points to the entries. Without one, as when the
        // network is down, tryLater runs instead.
        if (responseOf(failure)) showErrorToast('Invalid credential');
        else tryLater();
      }
    });
  // When onBack is undefined, the header hides its back button.
  const { key, headerTitle, answers, onBack, onNext } = useSteps(getUpgradeMembershipData(translate), send);

  // The key on FreshStep makes React mount it anew when the step changes, so no state from one
  // step leaks into the next. Any key other than policy shows LeadDob, so a further step needs its
  // own branch. Quitting returns to nav, or to GetMore when nav is missing or empty.
  return (
    <KeyboardRoom style={{ flex: 1, backgroundColor: COLORS.white }}>
      <StatusBar barStyle="light-content" />
      <HeaderWithPageReference
        title={headerTitle}
        showBackButton={!!onBack}
        onPressBack={onBack}
        onPressClose={() => setIsQuitting(true)}
      />
      <FreshStep key={key}>
        {key === 'policy' ? (
          <LeadPolicy policy={answers.policy} onNext={onNext} />
        ) : (
          <LeadDob dateOfBirth={profile?.dateOfBirth} onNext={onNext} />
        )}
      </FreshStep>
      <QuitAlert
        isVisible={isQuitting}
        reminder="TYPE_MEMBERSHIP_UPGRADE_INCOMPLETE"
        onQuit={() => returnTo(route.params?.nav || 'GetMore')}
        onClose={() => setIsQuitting(false)}
      />
      <ToastPopup />
    </KeyboardRoom>
  );
}
