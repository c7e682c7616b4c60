/*
 * Sets up `EnterNumber` for mobile numbers; callers may replace the title.
 */
import { EnterNumber, type NumberProps } from './EnterNumber';

/**
 * Ten digits starting with 9, without prefix or spaces: '9123456789' passes, '09123456789' does
 * not. The login form tests against it too, so a change affects both.
 */
export const MOBILE_FORM = /^9\d{9}$/;
export const WRONG_MOBILE = 'The mobile number you entered is invalid. Please try again.';

export const EnterMobileNumber = ({
  title = 'Enter Your Mobile Number',
  ...step
}: NumberProps & { title?: string }) => (
  <EnterNumber
    {...step}
    texts={{
      title,
      subtitle: 'We will send a verification code to the mobile number that you enter below',
      label: 'Username (Mobile No.)',
      tooManyTitle: 'You have entered an invalid mobile number several times.',
      tooManyText: 'Please try again with a different mobile number or contact Customer Support for assistance.',
      wrong: WRONG_MOBILE,
    }}
    form={MOBILE_FORM}
    entry={{ keyboardType: 'number-pad', maxLength: 10, autoComplete: 'tel-national' }}
  />
);
