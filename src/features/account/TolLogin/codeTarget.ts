import type { useLocalization } from '@/state/LocalizationProvider';
import type { PingRouteParams } from './flow/pingFlow';

type Translate = ReturnType<typeof useLocalization>['translate'];

/** Says where the code was sent: an e-mail address in full, a phone number by its last digits. */
export function codeTarget({ request, response }: PingRouteParams = {}, translate: Translate) {
  const device = request?.devices?.find(({ id }) => id === request.selectedDeviceRef?.id);
  if (device?.type === 'SMS')
    return `${translate('login', 'reg_otp_subtitle_number')} ${(response?.mobileNumber || device.target).slice(-4)}`;
  if (device?.type === 'Email')
    return `${translate('login', 'reg_otp_subtitle_email')} ${response?.pingEmail || device.target}`;
  return undefined;
}
