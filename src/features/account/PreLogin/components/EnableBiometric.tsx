/*
 * Wraps the shared biometric offer with this market's texts. The caller chooses the accept
 * button's label and passes the credentials and handlers straight through.
 */
import type { ComponentProps } from 'react';
import { BiometricOffer } from '@/features/account/TolLogin/BiometricOffer';
import { device } from '@/platform/device';

/**
 * Worked out once when the module loads, as the platform cannot change while the app runs. On iOS
 * the explanation names Face ID and 'Settings > Face ID & Passcode'.
 */
const [sensor, place] =
  device.os === 'ios' ? ['Face ID', 'Face ID & Passcode'] : ['Fingerprint', 'Security & Fingerprint'];

/**
 * The texts are left out on purpose of the type, so callers can vary the button label alone.
 */
type Props = Pick<ComponentProps<typeof BiometricOffer>, 'credentials' | 'onFinish' | 'onPress'> & {
  /** The label of the accept button. */
  button: string;
};

export const EnableBiometric = ({ button, ...offer }: Props) => (
  <BiometricOffer
    {...offer}
    texts={{
      title: 'Enable Biometric Authentication',
      subtitle: 'You can now use biometric authentication for a more secure and faster login to your Orvanta account.',
      skip: 'Skip for now',
      enable: button,
      failureTitle: 'Unable to setup Biometric Authentication.',
      failureButton: 'Go to Settings',
      skipTitle: 'Confirm to skip a more secure and faster login?',
      skipText: 'You can always set it up later in Settings.',
      skipButton: 'Skip Biometric Authentication',
    }}
    explanation={[
      `To set up biometric authentication, Kestrel need access to your biometric ID. Enable ${sensor} access through `,
      `Settings > ${place}`,
      '',
    ]}
  />
);
