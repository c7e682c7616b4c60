/*
 * Runs the older recovery as a wizard in a sheet. The first answer decides whether the second page
 * asks for a policy number or an e-mail address; a verified policy leads on to the code and then
 * to the new password. The pages share one details record, which each step extends or replaces
 * before the page number moves on. The parent decides whether the sheet is visible and is told of
 * closing, of back from the first page and of the end.
 */
import { useEffect, useState } from 'react';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { PolicyHelpSheet } from './components/PolicyHelpSheet';
import EnterEmail from './EnterEmail';
import EnterNewPassword from './EnterNewPassword';
import { DoYouOwnOrvantaPolicy } from './wizard/DoYouOwnOrvantaPolicy';
import { EnterPolicyNumber } from './wizard/EnterPolicyNumber';
import { UpdateMobileNumber } from './wizard/UpdateMobileNumber';
import type { Found } from './wizard/useRequest';
import { VerifyAccount } from './wizard/VerifyAccount';
import { useWizardPage, WizardSheet } from './wizard/WizardSheet';

/** The user data collected by the wizard's pages. */
export type RecoveryDetails = Found & { isCustomer: boolean };

type Props = {
  /** Absent when a link opens this as a screen; normally other screens show it as a sheet. */
  isVisible?: boolean;
  onPressClose?: () => void;
  /** The backdrop or the hardware back button. */
  onPressBackdrop?: () => void;
  /** Called on back from the first page. */
  onPressBack?: () => void;
  /** The recovery has ended. */
  onChildClose?: () => void;
};

/** The older password recovery, which verifies the user as the owner of a policy. */
export default function ForgotPassword({
  isVisible,
  onPressClose,
  onPressBackdrop,
  onPressBack,
  onChildClose,
}: Props): React.JSX.Element {
  const { translate } = useLocalization();
  // The number is the position among the children of WizardSheet: 0 the question, 1 the policy
  // number or e-mail, 2 the code, 3 the new password. Adding or moving a child means adapting the
  // setPage calls.
  const [page, setPage] = useWizardPage(isVisible === true);
  const [details, setDetails] = useState<RecoveryDetails>({ isCustomer: false });

  const isPage = isVisible === undefined;
  useEffect(() => {
    // As a screen of its own it shows nothing, since the sheet is visible only for true, and
    // returns to the previous screen after the first render. An explicit false is a closed sheet
    // and does not navigate.
    if (isPage) goBack();
  }, [isPage]);

  function answer(isCustomer: boolean) {
    // The spread keeps what an earlier pass has found; only the answer changes. It must be set
    // together with the page, because page 1 is chosen by isCustomer.
    setDetails({ ...details, isCustomer });
    setPage(1);
  }

  return (
    <WizardSheet
      isVisible={isVisible === true}
      title={translate('login', 'forgot_password_button')}
      page={page}
      onPressBack={() => (page ? setPage(page - 1) : onPressBack?.())}
      onPressClose={onPressClose}
      onPressBackdrop={onPressBackdrop}
    >
      <DoYouOwnOrvantaPolicy
        key="owner"
        texts={{
          question: translate('login', 'own_orvanta_policy'),
          yes: translate('login', 'yes_button'),
          no: translate('login', 'no_button'),
        }}
        onPressYes={() => answer(true)}
        onPressNo={() => answer(false)}
      />
      {details.isCustomer ? (
        <EnterPolicyNumber
          key="policy"
          onVerifyPolicySuccess={(found) => {
            // Replaces the record instead of merging, so nothing from a previously entered policy
            // survives. The answer has to be repeated, or page 1 would turn into the e-mail page
            // on the way back.
            setDetails({ ...found, isCustomer: true });
            setPage(2);
          }}
        />
      ) : (
        <EnterEmail key="email" />
      )}
      <VerifyAccount
        key="code"
        details={details}
        onNewCode={(transactionId) => setDetails({ ...details, transactionId })}
        onVerifyOtpSuccess={() => setPage(3)}
        onChildClose={() => onChildClose?.()}
      />
      <EnterNewPassword key="password" route={{ params: undefined }} />
      <UpdateMobileNumber
        key="number"
        texts={{
          title: translate('login', 'update_mobile_no'),
          policyNumber: translate('registration', 'policy_number_field'),
          mobileNumber: translate('login', 'new_mobile_no'),
          button: translate('login', 'submit_button'),
        }}
        notice={[
          translate('login', 'update_mobile_notification_1'),
          translate('login', 'update_mobile_notification_2'),
          translate('login', 'update_mobile_notification_3'),
        ]}
        help={(isOpen, onClose) => <PolicyHelpSheet isVisible={isOpen} onClose={onClose} />}
        onChildClose={() => onChildClose?.()}
      />
    </WizardSheet>
  );
}
