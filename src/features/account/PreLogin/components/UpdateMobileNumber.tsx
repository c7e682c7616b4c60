import { UpdateMobileNumber as UpdateStep } from '@/features/account/TolLogin/wizard/UpdateMobileNumber';
import { policyHelp } from './EnterPolicyNumber';

export const UpdateMobileNumber = ({ onChildClose }: { onChildClose: () => void }) => (
  <UpdateStep
    texts={{
      title: 'Update Mobile Number',
      policyNumber: 'Policy Number',
      mobileNumber: 'New Mobile Number',
      button: 'Submit',
    }}
    notice={['We will contact you within ', '1 business day', ' upon receiving your request.']}
    help={policyHelp}
    onChildClose={onChildClose}
  />
);
