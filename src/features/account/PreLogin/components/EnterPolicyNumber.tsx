/*
 * Sets up `EnterNumber` for policy numbers and adds a help sheet on where to find one. The help is
 * passed as a function, so the step decides when it is visible.
 */
import { NoticeSheet } from '@/ui/sheets/NoticeSheet';
import { callSupport } from '../support';
import { CALL } from '../texts';
import { EnterNumber, type NumberProps } from './EnterNumber';

/**
 * The default form accepts anything with at least one character, hyphens and spaces included.
 * Registration passes a stricter one. A number that fails the form gets the `wrong` message
 * without a request.
 */
export const EnterPolicyNumber = ({ form = /./, ...step }: NumberProps & { form?: RegExp }) => (
  <EnterNumber
    {...step}
    texts={{
      title: 'Enter Your Policy Number',
      subtitle: 'We’ll send a verification code to the registered mobile number linked to the policy number entered.',
      label: 'Policy Number',
      tooManyTitle: 'You have entered the incorrect policy number several times.',
      tooManyText: 'Please contact Customer Support to confirm your policy number.',
      wrong: 'The policy number you entered is incorrect. Please try again.',
    }}
    form={form}
    help={policyHelp}
  />
);

/** The sheet that shows where to find a policy number. */
export const policyHelp = (isVisible: boolean, onClose: () => void) => (
  <NoticeSheet
    isVisible={isVisible}
    title="Where can I find my Policy Number?"
    text={
      'You may find your policy number in the official policy document provided by Orvanta in hard copy or electronic form.\n\nAlternatively, you may call our Customer Support to inquire about your policy number.'
    }
    button={CALL}
    onPress={callSupport}
    closeButton="Close"
    onClose={onClose}
  />
);
