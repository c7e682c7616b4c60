import ForgotPasswordSuccess from './ForgotPasswordSuccess';

export default function ChangePasswordSuccess() {
  return <ForgotPasswordSuccess button="Confirm" />;
}
