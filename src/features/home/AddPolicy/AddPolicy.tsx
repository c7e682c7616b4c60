import type { StaticScreenProps } from '@react-navigation/native';
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { tryLater } from '@/features/account/TolLogin/tryLater';
import { type PolicyEntry, PolicyForm } from '@/features/account/TolRegistration/PolicyForm';
import { addPolicy, policySendOtp } from '@/services/requests/policies';
import { useAuth } from '@/state/AuthProvider';
import { useIsStillOpen } from '@/state/hooks/useIsStillOpen';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { FontedText } from '@/ui/text/FontedText';

type Props = StaticScreenProps<
  | {
      /** The signed-in user's uuid. */
      uuid?: string;
    }
  | undefined
>;

/** Links a policy to the signed-in user; a code to the policy's own phone number proves that it is theirs. */
export default function AddPolicy({ route }: Props) {
  const { translate } = useLocalization();
  const setLoading = useSetLoading();
  const isStillOpen = useIsStillOpen();
  const { profile } = useAuth();
  const profileUuid = route.params?.uuid ?? profile?.uuid;

  async function submit({ policyNumber, dateOfBirth }: PolicyEntry) {
    const { status, data } = await addPolicy({
      profileUuid,
      policyHolderType: 'PERSONAL',
      policyNumber,
      dateOfBirth: dateOfBirth?.format('YYYY-MM-DD'),
    });
    setLoading(false);
    if (status === 200 && isStillOpen()) await sendCode(data);
  }

  /** If no code is sent, the form stays open for another try. */
  async function sendCode({
    uuid,
    phoneNumber,
    policyNumber,
  }: {
    uuid: string;
    phoneNumber: string;
    policyNumber: string;
  }) {
    const answer = await policySendOtp({ uuid, type: 'REGISTRATION', isResend: false }).catch(() => undefined);
    if (!isStillOpen()) return;
    if (answer?.status !== 200) return tryLater();
    open('registrationOTP', {
      mobileNumber: phoneNumber,
      policyNumber,
      module: { from: 'AddPolicy', title: 'Add Policy', uuid, profileUuid },
    });
  }

  return (
    <PolicyForm
      header={translate('dashboard', 'add_your_policy_title')}
      onBack={goBack}
      onQuit={goBack}
      quitTitle={translate('dashboard', 'add_policy_quit_modal_title')}
      note={
        <View style={styles.note}>
          <Info size={20} color={COLORS.blue2} />
          <FontedText text={translate('dashboard', 'info_text')} style={styles.text} />
        </View>
      }
      button={translate('dashboard', 'submit_button')}
      onSubmit={submit}
    />
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginBottom: 16 },
  text: { ...textStyles.regular, flexShrink: 1 },
});
