import { useState } from 'react';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { RadioBorder } from '@/ui/choices/RadioBorder';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { OrvantaToast, showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { StepPage } from '@/ui/pages/StepPage';
import { QuitSheet } from '@/ui/sheets/QuitSheet';
import type { PingDevice, PingRouteParams } from '../flow/pingFlow';
import { useJourney } from '../useJourney';
import { ResendLimitSheet } from './ResendLimitSheet';

type Props = {
  params: PingRouteParams | undefined;
  title: string;
  description: string;
  /** By default, closing asks for confirmation. */
  onClose?: () => void;
};

/** Lets the user choose where the one-time code goes. Phone numbers are listed before e-mail addresses. */
export function DeviceChoice({ params: { request, response, source } = {}, title, description, onClose }: Props) {
  const { translate } = useLocalization();
  const { header, goOn } = useJourney(source);
  const [device, setDevice] = useState<PingDevice>();
  const [isQuitting, setIsQuitting] = useState(false);
  const devices = (request?.devices ?? [])
    .filter(({ usable }) => usable)
    .sort((one, other) => other.type.localeCompare(one.type));

  function choose(option: PingDevice | undefined) {
    setDevice(option);
    OrvantaToast.onPress(); // hides the validation toast
  }

  function send() {
    if (device) void goOn({ ...request, device }, response);
    else showErrorToast('Please select an option');
  }

  return (
    <>
      <StepPage
        header={header}
        onClose={onClose ?? (() => setIsQuitting(true))}
        title={title}
        subtitle={description}
        foot={<OrvantaButton isFullWidth text={translate('login', 'send_otp_btn')} onPress={send} />}
      >
        <RadioGroup direction="column" aria-label={title} value={device} onValueChange={choose}>
          {devices.map((option) => (
            <RadioBorder
              key={option.id}
              value={option}
              label={option.type ? `${option.target} (${option.type})` : option.target}
            />
          ))}
        </RadioGroup>
      </StepPage>
      <QuitSheet isVisible={isQuitting} onProceed={() => open('loginScreen')} onClose={() => setIsQuitting(false)} />
      <ResendLimitSheet source={source} />
    </>
  );
}
