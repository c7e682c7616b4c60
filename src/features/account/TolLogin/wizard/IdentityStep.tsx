/*
 * Runs one identification step: it checks the typed number, sends it through `verify`, and then
 * passes the result on or explains the failure. `submit` drives all of this, while useRequest
 * ensures that requests don't overlap and drops answers that arrive after the page was left. A
 * rejection that `refusalOf` can word is shown at the field and counted; another failure opens the
 * server sheet and leaves the count alone. The single `sheet` state keeps the help, attempts and
 * server sheets from showing together.
 */
import type { AxiosResponse } from 'axios';
import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { CustomLoader } from '@/ui/feedback/CustomLoader';
import { Input } from '@/ui/fields/Input/Input';
import type { TextFieldProps } from '@/ui/fields/Input/TextField';
import { useField } from '@/ui/fields/useField';
import { StepPage } from '@/ui/pages/StepPage';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { ServerErrorModal } from '@/ui/sheets/ServerErrorModal/ServerErrorModal';
import { useWords } from '@/ui/text/words';
import { type Found, useRequest } from './useRequest';

/**
 * With two failures so far, the next makes 3 and no notice opens; the one after makes 4 and opens
 * it.
 */
const FAILURES = 4;

type Props = {
  texts: Record<'title' | 'subtitle' | 'label' | 'button' | 'tooManyTitle' | 'tooManyText' | 'call', string>;
  entry?: Pick<TextFieldProps, 'keyboardType' | 'maxLength' | 'autoComplete'>;
  /** The sheet that shows where to find the number. */
  help?: (isVisible: boolean, onClose: () => void) => ReactNode;
  /**
   * Returns the message for an entry that must not be sent, or undefined if it may go out.
   */
  problemOf: (typed: string) => string | undefined;
  verify: (typed: string) => Promise<AxiosResponse>;
  /** The field's message for a rejection, which counts as a failed attempt; undefined means a service failure. */
  refusalOf: (failure: unknown) => string | undefined;
  onVerified: (found: Found, typed: string) => void;
  callSupport: () => void;
  /** What else the page asks for. */
  above?: ReactNode;
  below?: ReactNode;
  others?: {
    /** Whether the extra fields are valid; if not, they show their errors. */
    check: () => boolean;
    /** Whether a malformed number counts as a failed attempt. */
    isFormCounted: boolean;
    onSubmit: () => void;
  };
};

/** Identifies the user by a number, with limited attempts. */
export function IdentityStep({
  texts,
  entry,
  help,
  problemOf,
  verify,
  refusalOf,
  onVerified,
  callSupport,
  above,
  below,
  others,
}: Props) {
  const { moreInformation } = useWords();
  const { isLoading, request } = useRequest();
  const number = useField(problemOf, { isCheckedOnBlur: !!others });
  // Stays until another rejection replaces it or a request succeeds; the field's own error is
  // shown in preference to it.
  const [refusal, setRefusal] = useState<string>();
  const [failures, setFailures] = useState(0);
  const [sheet, setSheet] = useState<'help' | 'tooMany' | 'server'>();
  const close = () => setSheet(undefined);

  function fail() {
    setFailures(failures + 1);
    // `failures` keeps its old value until the next render, so the new count is worked out again
    // here.
    if (failures + 1 >= FAILURES) setSheet('tooMany');
  }

  function submit() {
    // The server sheet's primary button also calls this, so that sheet must close before the
    // retry. A later setSheet in the same run wins over this one.
    close();
    const isNumberRight = number.check();
    // Runs even if the number is wrong, so that all the fields show their errors at once.
    const areOthersRight = others?.check() ?? true;
    // An empty field is never counted as an attempt.
    if (!isNumberRight && number.value && others?.isFormCounted) fail();
    if (!isNumberRight || !areOthersRight) return;
    others?.onSubmit();
    // Once the limit is reached nothing is sent, and each valid submit reopens the notice, because
    // only a success resets the count.
    if (failures >= FAILURES) return setSheet('tooMany');
    void request(() => verify(number.value), {
      needs: 'transactionId',
      onAnswer(found) {
        setFailures(0);
        setRefusal(undefined);
        onVerified(found, number.value);
      },
      onFailure(failure) {
        const text = refusalOf(failure);
        if (!text) return setSheet('server');
        setRefusal(text);
        fail();
      },
    });
  }

  return (
    <>
      <StepPage
        title={texts.title}
        subtitle={texts.subtitle}
        foot={
          <View style={{ gap: 12 }}>
            {below}
            <OrvantaButton isFullWidth text={texts.button} onPress={submit} />
          </View>
        }
      >
        <View style={{ gap: 16 }}>
          {above}
          <Input
            {...number.field}
            {...entry}
            label={texts.label}
            isError={number.field.isError || !!refusal}
            errorMessage={number.field.isError ? number.field.errorMessage : refusal}
            icon={help && CircleQuestionMark}
            iconLabel={moreInformation}
            onPressIcon={() => setSheet('help')}
          />
        </View>
      </StepPage>
      {isLoading && <CustomLoader />}
      {help?.(sheet === 'help', close)}
      <NoticeSheet
        isVisible={sheet === 'tooMany'}
        title={texts.tooManyTitle}
        text={texts.tooManyText}
        button={texts.call}
        onPress={callSupport}
        onClose={close}
      />
      <ServerErrorModal
        isVisible={sheet === 'server'}
        onPressPrimaryButton={submit}
        onPressSecondaryButton={callSupport}
        onPressClose={close}
        onPressBackdrop={close}
      />
    </>
  );
}
