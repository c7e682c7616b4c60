/*
 * Offers each login call as a button, so that a developer can walk through the flow by hand. The
 * page first checks the configuration and either leaves or mounts the steps. Answers are merged
 * into one record, which later steps send back along with the typed username, password or code.
 * The steps therefore depend on being pressed in their numbered order, as each needs what the
 * earlier ones gathered.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { log } from '@/base/log';
import { COLORS } from '@/base/theme/palette';
import { config } from '@/config';
import { goBack } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { FontedText } from '@/ui/text/FontedText';
import { type PingFlowResponse, parsed } from './flow/pingFlow';
import { messageOf } from './flow/report';
import { useLogin } from './LoginProvider';

/** For developers: the steps of a login one at a time. Their outcome is in the log. */
export default function PingStack(): React.JSX.Element | null {
  // Compares with the text 'true', so an unset or differently written setting keeps the page
  // closed.
  const isOffered = config.DEVELOPER_PAGES === 'true';
  // Navigation is a side effect and must wait until rendering is done; until then the page draws
  // nothing.
  useEffect(() => {
    if (!isOffered) goBack(); // a deep link can open this screen in any build
  }, [isOffered]);
  return isOffered ? <Steps /> : null;
}

/**
 * Kept apart from the page so that useLogin and the form state exist only where the page is
 * offered, since hooks cannot be called conditionally within one component.
 */
function Steps() {
  const login = useLogin();
  const [record, setRecord] = useState<PingFlowResponse>({});
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const otp = useField((typed) => (typed ? undefined : 'This field is required'));

  // Each key serves as button text, React key and log name, and the buttons follow the order
  // written here. The object is rebuilt on every render, so its functions see the latest record
  // and typed values.
  const steps = {
    '1) Get FlowID': () => login.getFlowID(),
    '2) Credentials pass': () => login.passUserNamePwd({ ...record, username, password }),
    '3) Device Profile': () => login.deviceProfile(record),
    '4) Authentication passthrough': () => login.authRequired(record),
    '5) Select Device': () => login.deviceSelection(record),
    '6) OTP Check': async () => (otp.check() ? login.otpCheck({ ...record, otp: otp.value }) : undefined),
    '7) MFA Complete check': () => login.multiFactorComplete(record),
    '8) Exchange Auth to token': () => login.exchangeAuthCode(record),
    logout: () => login.logout(),
  };

  /** Each step continues from the previous response. Responses hold secrets, so only their status is logged. */
  async function run(name: keyof typeof steps) {
    try {
      const answer = await steps[name]();
      // Newer fields win and the rest stay: an answer holding only a status replaces record.status
      // and keeps what earlier steps gathered. The record is the one from the render in which the
      // button was pressed, so let a step finish before starting the next, or the later answer to
      // arrive drops the fields of the other.
      if (answer) setRecord({ ...record, ...answer });
      log(name, answer?.status ?? 'done');
    } catch (failure) {
      // Only the code parsed from the failure's message is logged; a message without one gives an
      // empty string, not its text.
      log(`${name} failed`, parsed(messageOf(failure))?.code ?? '');
    }
  }

  return (
    <KeyboardRoom style={styles.page}>
      <HeaderInnerPage title="PING POC TEST" onPressBack={goBack} onPressClose={goBack} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.steps}>
        <FontedText text="PING STEP TEST PAGE" />
        <Input label="username" value={username} onChangeText={setUsername} />
        <Input label="password" secureTextEntry value={password} onChangeText={setPassword} />
        {(Object.keys(steps) as (keyof typeof steps)[]).map((name) => (
          <OrvantaButton key={name} text={name} onPress={() => void run(name)} />
        ))}
        <Input {...otp.field} label="otp" maxLength={30} />
        <FontedText text="Extra text field to mess with stuff just incase" />
        <BottomInset />
      </ScrollView>
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  steps: { padding: 16, gap: 12 },
});
