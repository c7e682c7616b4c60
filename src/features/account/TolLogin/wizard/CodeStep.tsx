import type { AxiosResponse } from 'axios';
import { useState } from 'react';
import { View } from 'react-native';
import { log } from '@/base/log';
import { COLORS } from '@/base/theme/palette';
import { responseOf } from '@/services/failure';
import { useTimer } from '@/state/hooks/useTimer';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { TextLink } from '@/ui/buttons/TextLink';
import { CustomLoader } from '@/ui/feedback/CustomLoader';
import { InputOTP } from '@/ui/fields/InputOTP/InputOTP';
import { StepPage } from '@/ui/pages/StepPage';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { FontedText } from '@/ui/text/FontedText';
import { resendStyles } from '../components/ResendLine';
import { SupportNote } from '../components/SupportNote';
import { tryLater } from '../tryLater';
import { type Found, useRequest } from './useRequest';
import { useArrival, useIsInView } from './WizardSheet';

const DIGITS = 6;
const FAILURES = 4;
const WAIT_MS = 120_000;

type Text =
  | 'title'
  | 'subtitle'
  | 'missing'
  | 'wrong'
  | 'resendIn'
  | 'resend'
  | 'button'
  | 'tooManyTitle'
  | 'tooManyText'
  | 'tooManyButton';

type Props = {
  texts: Record<Text, string>;
  /** Whom to call when no code arrives, with the link in the middle. */
  note: [before: string, link: string, after: string];
  verify: (code: string) => Promise<AxiosResponse>;
  /** The field that the response to `verify` must hold. */
  needs?: keyof Found;
  onVerified: (answer: Found) => void;
  /** Requests a new code, which has its own transaction. */
  resend: () => Promise<AxiosResponse>;
  onResent?: (answer: Found) => void;
  onSubmit?: () => void;
  callSupport: () => void;
  /** After too many wrong codes; without it the user can only call. */
  onGiveUp?: () => void;
};

/** Asks for the one-time code, with limited attempts. */
export function CodeStep({
  texts,
  note,
  verify,
  needs,
  onVerified,
  resend,
  onResent,
  onSubmit,
  callSupport,
  onGiveUp,
}: Props) {
  const isInView = useIsInView();
  const { isLoading, request } = useRequest();
  const [code, setCode] = useState('');
  const [isChecked, setIsChecked] = useState(false);
  const [failures, setFailures] = useState(0);
  const [isTooMany, setIsTooMany] = useState(false);
  const [isResendOffered, setIsResendOffered] = useState(false);
  const problem = code ? (code.length < DIGITS ? texts.wrong : undefined) : texts.missing;

  useArrival(() => setCode('')); // the code boxes start empty again

  function submit(filled: string) {
    onSubmit?.();
    if (failures >= FAILURES) return setIsTooMany(true);
    void request(() => verify(filled), {
      needs,
      onAnswer: onVerified,
      onFailure(failure) {
        log('The code was not verified:', responseOf(failure)?.status); // the failure itself holds the code
        setFailures(failures + 1);
        setIsTooMany(failures + 1 === FAILURES);
      },
    });
  }

  function press() {
    setIsChecked(true);
    if (!problem) submit(code);
  }

  const sendAgain = () =>
    request(resend, {
      needs: 'transactionId',
      onAnswer(answer) {
        setIsResendOffered(false);
        onResent?.(answer);
      },
      onFailure: () => tryLater(),
    });

  function giveUp() {
    setIsTooMany(false);
    onGiveUp?.();
  }

  return (
    <>
      <StepPage
        title={texts.title}
        subtitle={texts.subtitle}
        foot={<OrvantaButton isFullWidth text={texts.button} onPress={press} />}
      >
        {isInView && (
          <>
            <InputOTP
              isError={(isChecked && !!problem) || failures > 0}
              errorMessage={(isChecked && problem) || texts.wrong}
              onCodeChanged={setCode}
              onCodeFilled={submit}
            />
            <View style={resendStyles.line}>
              {isResendOffered ? (
                <TextLink isCentred text={texts.resend} onPress={() => void sendAgain()} />
              ) : (
                <Timer text={texts.resendIn} onExpire={() => setIsResendOffered(true)} />
              )}
            </View>
          </>
        )}
        <SupportNote texts={note} onPress={callSupport} />
      </StepPage>
      {isLoading && <CustomLoader />}
      <NoticeSheet
        isVisible={isTooMany}
        title={texts.tooManyTitle}
        text={texts.tooManyText}
        button={texts.tooManyButton}
        onPress={onGiveUp ? giveUp : callSupport}
        onClose={() => setIsTooMany(false)}
      />
    </>
  );
}

/** Counts down until a new code can be requested. */
function Timer({ text, onExpire }: { text: string; onExpire: () => void }) {
  const { minutes, seconds } = useTimer({ expiryTimestamp: new Date(Date.now() + WAIT_MS), onExpire });
  const time = `${minutes}:${`${seconds}`.padStart(2, '0')}`;
  return <FontedText text={text + time} color={COLORS.darkgray2} style={resendStyles.time} />;
}
