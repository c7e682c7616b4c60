/*
 * Asks a signed-out user which kind of policy they hold and opens the matching registration route.
 * The choice is kept locally until the button is pressed; `submit` then stores it in the
 * registration data and also passes it as a route parameter. Two things happen beside the form: a
 * toast appears if the route says that the user was logged out, and a version check on mount can
 * bring up the update sheet.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { UpdateSheet } from '@/features/account/TolLogin/UpdateSheet';
import { device } from '@/platform/device';
import { appVersionCheck } from '@/services/requests/login';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { useRegistration } from '@/state/RegistrationProvider';
import { Button } from '@/ui/buttons/Button';
import { TextLink } from '@/ui/buttons/TextLink';
import { RadioBorder } from '@/ui/choices/RadioBorder';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { StepPage } from '@/ui/pages/StepPage';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

/**
 * Drives both the radio list and the navigation: the options appear in the order of these keys,
 * and `text` is a key in the registration translations. A new kind of holder needs just an entry
 * here, provided its text and route exist.
 */
const PATHS = {
  NON_POLICY: { text: 'question_1', route: 'registrationEnterMobileNumber' },
  PERSONAL: { text: 'question_2', route: 'registrationPersonalPolicy' },
  CORPORATE: { text: 'question_3', route: 'registrationCompanyPolicy' },
} as const;
type HolderType = keyof typeof PATHS;

type Props = StaticScreenProps<{ showLoggedOutNotification?: boolean } | undefined>;

/** Where a signed-out user starts: each kind of policy holder registers in another way. */
export default function PolicyCheck({ route }: Props) {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { setData } = useRegistration();
  // Undefined until the user picks an option, so there is no default answer.
  const [holderType, setHolderType] = useState<HolderType>();
  // Set by the first press of the button. The error shows only while this is true and nothing is
  // chosen, so picking an option clears it without further code.
  const [isChecked, setIsChecked] = useState(false);
  const isOutdated = useVersionCheck();

  // The parameters may be absent altogether, which counts as not logged out.
  const isLoggedOut = route.params?.showLoggedOutNotification === true;
  // An effect event reads the current `translate` without making it a dependency, so a change of
  // language doesn't show the toast again.
  const tell = useEffectEvent(() => OrvantaToast.show({ text1: translate('registration', 'logged_out_toast_msg') }));
  useEffect(() => {
    if (isLoggedOut) tell();
  }, [isLoggedOut]);

  function submit() {
    setIsChecked(true);
    // The state set above still takes effect, so this early return leaves the user on the page
    // with the error visible.
    if (!holderType) return;
    void linkClick('Continue', '', 'other', { event1to100: { event47: { value: 1 } } });
    // Stored before navigating, because later steps such as the account prompt read
    // `policyHolderType` from the registration data.
    setData({ policyHolderType: holderType });
    open(PATHS[holderType].route, { policyHolderType: holderType, closeBtn: false });
  }

  return (
    <>
      <StepPage
        header=""
        picture={
          <Picture source={require('./pictures/policyIllustration.svg')} contentFit="contain" style={styles.picture} />
        }
        title={translate('registration', 'policy_check_question')}
        foot={
          <>
            <Button text={translate('registration', 'continue_button')} onPress={submit} />
            <View style={styles.login}>
              <FontedText text={translate('registration', 'reg_already_have_acc')} style={styles.text} />
              <TextLink
                text={translate('registration', 'reg_already_acc_login_title')}
                onPress={() => open('loginScreen')}
              />
            </View>
          </>
        }
      >
        <RadioGroup
          direction="column"
          aria-label={translate('registration', 'policy_check_question')}
          value={holderType}
          onValueChange={setHolderType}
          isError={isChecked && !holderType}
          errorMessage={translate('registration', 'policy_check_error')}
        >
          {(Object.keys(PATHS) as HolderType[]).map((type) => (
            <RadioBorder key={type} value={type} label={translate('registration', PATHS[type].text).trim()} />
          ))}
        </RadioGroup>
      </StepPage>
      <UpdateSheet isVisible={isOutdated} />
    </>
  );
}

/** Whether the server has stopped supporting this build; false when in doubt. */
function useVersionCheck() {
  const run = useOneAtATime();
  const [isOutdated, setIsOutdated] = useState(false);
  const check = useEffectEvent(() =>
    run(async () => {
      const { data } = await appVersionCheck({ type: device.os, version: device.buildNumber });
      // Only an explicit false counts: a response without `success` leaves the build accepted.
      setIsOutdated(data.success === false);
    }),
  );
  // Runs on mount only. A failed request is swallowed, which keeps `isOutdated` false, so a user
  // without a connection can still register. `void` is there because an effect must not return a
  // promise.
  useEffect(() => void check().catch(() => {}), []);
  return isOutdated;
}

const styles = StyleSheet.create({
  picture: { width: '100%', height: 170 },
  login: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 6 },
  text: textStyles.large,
});
