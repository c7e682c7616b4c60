import { useState } from 'react';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { type PingSource, refusalOf } from '../flow/pingFlow';
import { useJourney } from '../useJourney';
import { usePingError } from '../usePingError';

/** Opens when the identity provider's resend limit is reached; closing it leaves the flow. */
export function ResendLimitSheet({ source }: { source: PingSource | undefined }) {
  const { translate } = useLocalization();
  const { start } = useJourney(source);
  const [isVisible, setIsVisible] = useState(false);
  usePingError((error) => refusalOf(error) === 'REQUEST_FAILED OTP_RESEND_LIMIT' && setIsVisible(true));
  return (
    <NoticeSheet
      isVisible={isVisible}
      title={translate('login', 'ping_otp_limit_reached_title')}
      text={translate('login', 'ping_otp_limit_reached_content')}
      button={translate('login', 'ok_button')}
      onClose={() => {
        setIsVisible(false);
        open(start);
      }}
    />
  );
}
