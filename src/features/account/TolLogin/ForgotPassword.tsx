import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '../../../state/LocalizationProvider';
import { goBack } from '../../../state/navigation';
import { Modal } from '../../../ui/Modal/Modal';
import { InSheet } from './components/StepPage';
import EnterEmail from './EnterEmail';
import EnterNewPassword from './EnterNewPassword';
import { DoYouOwnOrvantaPolicy } from './wizard/DoYouOwnOrvantaPolicy';
import { EnterPolicyNumber } from './wizard/EnterPolicyNumber';
import { UpdateMobileNumber } from './wizard/UpdateMobileNumber';
import { VerifyAccount } from './wizard/VerifyAccount';

/** What the pages have found out about the user. */
export type RecoveryDetails = {
  isCustomer: boolean;
  policyNumber?: string;
  mobileNumber?: string;
  transactionId?: string;
};

type Props = {
  /** Absent when a link opens this as a page: the wizard is a sheet of other pages. */
  isVisible?: boolean;
  onPressClose?: () => void;
  /** The backdrop or the hardware back key. */
  onPressBackdrop?: () => void;
  /** From the first page. */
  onPressBack?: () => void;
  /** The recovery has ended. */
  onChildClose?: () => void;
};

/** The older way to a new password: the owner of a policy proves to be it. */
export default function ForgotPassword({
  isVisible,
  onPressClose,
  onPressBackdrop,
  onPressBack,
  onChildClose,
}: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const [index, setIndex] = useState(0);
  const [details, setDetails] = useState<RecoveryDetails>({ isCustomer: false });

  const isPage = isVisible === undefined;
  useEffect(() => {
    if (isPage) goBack();
  }, [isPage]);

  /** The next showing starts at the first page. */
  const leave = (tell?: () => void) => () => {
    setIndex(0);
    tell?.();
  };
  const end = leave(onChildClose);

  function answer(isCustomer: boolean) {
    setDetails({ ...details, isCustomer });
    setIndex(1);
  }

  const pages = [
    <DoYouOwnOrvantaPolicy key="owner" onPressYes={() => answer(true)} onPressNo={() => answer(false)} />,
    details.isCustomer ? (
      <EnterPolicyNumber
        key="policy"
        onVerifyPolicySuccess={(found) => {
          setDetails({ ...found, isCustomer: true });
          setIndex(2);
        }}
      />
    ) : (
      <EnterEmail key="email" />
    ),
    <VerifyAccount
      key="code"
      isInView={index === 2}
      details={details}
      onVerifyOtpSuccess={() => setIndex(3)}
      onChildClose={end}
    />,
    <EnterNewPassword key="password" route={{ params: undefined }} />,
    <UpdateMobileNumber key="number" onChildClose={end} />,
  ];

  return (
    <Modal
      isVisible={!!isVisible}
      height="100%"
      title={translate('login', 'forgot_password_button')}
      showBackButton
      onPressBack={index ? () => setIndex(index - 1) : leave(onPressBack)}
      onPressClose={leave(onPressClose)}
      onPressBackdrop={leave(onPressBackdrop)}
    >
      <InSheet value>
        {pages.map((page, at) => (
          // A page that is left keeps what was typed.
          <View key={page.key} style={at === index ? styles.shown : styles.hidden}>
            {page}
          </View>
        ))}
      </InSheet>
    </Modal>
  );
}

const styles = StyleSheet.create({ shown: { flex: 1 }, hidden: { display: 'none' } });
