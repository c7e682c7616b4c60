/*
 * Checks a new password, saves it through the caller's `save`, and reports the result. The caller
 * owns the form and the meaning of a failure: `refusalOf` either returns a notice to show or
 * leaves the failure to the server error sheet. `FirstPassword` is the variant that creates the
 * form itself, for use inside a wizard.
 */
import type { AxiosResponse } from 'axios';
import { type ComponentProps, useState } from 'react';
import { NewPasswordFields } from '@/features/account/TolLogin/NewPasswordFields';
import { useNewPassword } from '@/features/account/TolLogin/useNewPassword';
import { useRequest } from '@/features/account/TolLogin/wizard/useRequest';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { CustomLoader } from '@/ui/feedback/CustomLoader';
import { StepPage } from '@/ui/pages/StepPage';
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { ServerErrorModal } from '@/ui/sheets/ServerErrorModal/ServerErrorModal';
import { passwordSchema } from '../passwordSchema';
import { callSupport } from '../support';
import { CALL } from '../texts';

type Refusal = { title: string; text: string };

/**
 * The header props go to `StepPage` unchanged; `FirstPassword` leaves them out because the wizard
 * has its own.
 */
type Props = Pick<ComponentProps<typeof StepPage>, 'header' | 'onBack' | 'onClose'> & {
  title: string;
  button: string;
  /**
   * Comes from outside, so the caller can choose the password rules and keep the typed values.
   */
  form: ReturnType<typeof useNewPassword>;
  save: (password: string) => Promise<AxiosResponse>;
  /** The field that the response to `save` must hold. */
  needs?: 'mobileNumber';
  onSaved: (password: string, answer: { mobileNumber: string }) => void;
  /** The message for a rejected password; undefined means a service failure. */
  refusalOf: (failure: unknown) => Refusal | undefined;
};

/** Takes a new password and saves it. */
export function PasswordStep({ title, button, form, save, needs, onSaved, refusalOf, ...header }: Props) {
  const { isLoading, request } = useRequest();
  const [refusal, setRefusal] = useState<Refusal>();
  const [hasFailed, setHasFailed] = useState(false);

  // Also the retry button of the server error sheet, so it sends the password that the form holds
  // at that time.
  function submit() {
    // A password that breaks the rules stops here, before any request.
    if (!form.check()) return;
    // Hides the error sheet of the last attempt, so that it does not cover the loader during a
    // retry.
    setHasFailed(false);
    void request(() => save(form.password), {
      needs,
      onAnswer({ mobileNumber }) {
        form.clear();
        // Turns the number into text, and a missing one into ''. That can happen where the caller
        // sets no `needs`.
        onSaved(form.password, { mobileNumber: `${mobileNumber ?? ''}` });
      },
      onFailure(failure) {
        // Exactly one of the two sheets opens: a found refusal sets the notice and clears the
        // failure flag, and undefined does the reverse.
        const found = refusalOf(failure);
        setRefusal(found);
        setHasFailed(!found);
      },
    });
  }

  return (
    <>
      <StepPage {...header} title={title} foot={<OrvantaButton isFullWidth text={button} onPress={submit} />}>
        <NewPasswordFields form={form} />
      </StepPage>
      {isLoading && <CustomLoader offSetVal={header.header ? 0 : undefined} />}
      <NoticeSheet
        isVisible={!!refusal}
        {...refusal}
        button={CALL}
        onPress={callSupport}
        onClose={() => setRefusal(undefined)}
      />
      <ServerErrorModal
        isVisible={hasFailed}
        onPressPrimaryButton={submit}
        onPressSecondaryButton={callSupport}
        onPressClose={() => setHasFailed(false)}
        onPressBackdrop={() => setHasFailed(false)}
      />
    </>
  );
}

/** In a wizard, whose pages keep what was typed as long as it is open. */
export const FirstPassword = (step: Omit<Props, 'form' | 'header' | 'onBack' | 'onClose'>) => (
  <PasswordStep {...step} form={useNewPassword(passwordSchema)} />
);
