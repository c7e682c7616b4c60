/*
 * Offers biometric login after a login with a password, then sends the user to the post-login
 * page. When the offer finishes, goOn first tries to refresh the profile and then navigates with
 * the tokens from the route. Leaving by the page's own control or by the back key navigates
 * without tokens and loads no profile. Both exits go through the same one-at-a-time runner.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { log } from '@/base/log';
import { keptProfile } from '@/base/profile';
import { device } from '@/platform/device';
import { getProfileDetails } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { signedInUuid } from '@/state/session';
import { BiometricOffer } from './BiometricOffer';
import type { BiometricPromptParams } from './flow/pingFlow';
import { useLogin } from './LoginProvider';

/** The settings path for enrolling a fingerprint or face. */
const WAYS = {
  ios: ['biometric_modal_error_content_face_id', 'face_id_n_passcode', 'face_id_2'],
  android: ['biometric_modal_error_content_fingerprint', 'security_n_fingerprint', 'fingerprint_2'],
} as const;

type Props = StaticScreenProps<BiometricPromptParams | undefined>;

/** After a login with a password. */
export default function EnableBiometric({ route: { params } }: Props) {
  const { translate } = useLocalization();
  const run = useOneAtATime();
  const { setProfile } = useAuth();
  const { navigateToPostLoginPage } = useLogin();
  // Opened without parameters, the screen still renders: both tokens are undefined and the
  // credentials are an empty object.
  const { access_token, refresh_token, response = {} } = params ?? {};

  async function goOn() {
    try {
      const { data } = await getProfileDetails(await signedInUuid());
      // A reply without data, or with an empty object, leaves the stored profile untouched instead
      // of overwriting it.
      if (data && Object.keys(data).length) setProfile(keptProfile(data));
    } catch {
      log('The profile was not loaded.'); // the home tab loads it again
    }
    // Placed after the catch, so a failed profile request delays the user but does not keep them
    // on this screen.
    await navigateToPostLoginPage({ access_token, refresh_token });
  }

  const leave = () => void run(() => navigateToPostLoginPage());
  useBackKey(leave); // the previous screen's code is already used

  // The order of the three keys matters: on ios the middle one, 'face_id_n_passcode', is put
  // behind the translated 'settings' and ' > ' to form the path.
  const [explanation, place, end] = WAYS[device.os];
  return (
    <BiometricOffer
      header={translate('login', 'login')}
      onLeave={leave}
      texts={{
        title: translate('login', 'enable_biometric_title'),
        subtitle: translate('login', 'enable_biometric_content'),
        skip: translate('login', 'skip_now_button'),
        enable: translate('login', 'enable_biometric_button'),
        failureTitle: translate('login', 'biometric_modal_error_title'),
        failureButton: translate('login', 'label_go_to_settings'),
        skipTitle: translate('login', 'skip_biometric_title'),
        skipText: translate('login', 'skip_biometric_subtitle'),
        skipButton: translate('login', 'skip_biometric_button'),
      }}
      explanation={[
        translate('login', explanation),
        `${translate('login', 'settings')} > ${translate('login', place)}`,
        translate('login', end),
      ]}
      credentials={response}
      onFinish={() => void run(goOn)}
    />
  );
}
