import { useState } from 'react';
import { callHotline, promptHotline } from '@/platform/callHotline';
import { useFirstFocus } from '@/state/hooks/useFirstFocus';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { BasePinInput } from '@/ui/fields/BasePinInput';
import { StepPage } from '@/ui/pages/StepPage';
import { ResendLine } from './components/ResendLine';
import { SupportNote } from './components/SupportNote';

const DIGITS = 6;
type Props = {
  /** The translation namespace of the texts. */
  journey?: 'login' | 'registration';
  header: string;
  onBack: () => void;
  onClose: () => void;
  /** Where the code went. */
  subtitle?: string;
  button: string;
  /** The server's error for the last code. */
  error?: string;
  /** The wait before a resend is allowed: the first time, and after each resend. */
  waitSeconds?: [first: number, again: number];
  /** Receives six digits as soon as they are there. */
  onCode: (code: string) => void;
  /** Resolves to false when no new code has been sent. */
  onResend: () => unknown;
};

/** Takes a one-time code. */
export function CodePage({
  journey = 'login',
  header,
  onBack,
  onClose,
  subtitle,
  button,
  error,
  waitSeconds = [60, 59],
  onCode,
  onResend,
}: Props) {
  const { translate } = useLocalization();
  const boxes = useFirstFocus();
  const [code, setCode] = useState('');
  const [problem, setProblem] = useState<string>();

  function change(next: string) {
    setCode(next);
    if (next) setProblem(undefined);
  }

  function submit() {
    if (code.length === DIGITS) return; // already submitted
    setProblem(translate(journey, code ? 'invalid_verification_code' : 'required_field_error'));
  }

  return (
    <StepPage
      header={header}
      onBack={onBack}
      onClose={onClose}
      title={translate(journey, 'reg_otp_title')}
      subtitle={subtitle}
      foot={<OrvantaButton isFullWidth text={button} onPress={submit} />}
    >
      <BasePinInput
        ref={boxes}
        digits={DIGITS}
        isError={!!(problem ?? error)}
        errorMessage={problem ?? error}
        onChangeText={change}
        onCodeFilled={onCode}
      />
      <ResendLine
        text={translate(journey, 'resent_otp')}
        link={translate('registration', 'resend_otp')}
        waitSeconds={waitSeconds}
        onResend={onResend}
      />
      <SupportNote
        texts={[
          translate(journey, 'customer_support_text_1'),
          translate(journey, 'customer_support_text_2'),
          translate(journey, 'customer_support_text_3'),
        ]}
        onPress={journey === 'login' ? callHotline : promptHotline}
      />
    </StepPage>
  );
}
