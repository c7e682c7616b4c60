import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { useNewPassword } from '@/features/account/TolLogin/useNewPassword';
import { responseOf } from '@/services/failure';
import { saveChangedPassword } from '@/services/requests/changePassword';
import { useAuth } from '@/state/AuthProvider';
import { useBackKey } from '@/state/hooks/useBackKey';
import { goBack, open, openByName } from '@/state/navigation';
import { ExitAlert } from '@/ui/sheets/ExitAlert';
import ChangePassword from './ChangePassword';
import { PasswordStep } from './components/PasswordStep';
import { firstError } from './firstError';
import { schemaAfter } from './passwordSchema';
import { useMember } from './useMember';

const CHANGED_TOO_RECENTLY = 1002;

/** The old password, already verified by `ChangePassword`. */
type Props = StaticScreenProps<{ oldPassword: string } | undefined>;

/** Without the `oldPassword` parameter, the user is asked for the old password first. */
export default function EnterNewPassword({ route: { params } }: Props) {
  return params ? <NewPassword {...params} /> : <ChangePassword />;
}

function NewPassword({ oldPassword }: { oldPassword: string }) {
  const { logout } = useAuth();
  const { mobileNumber } = useMember();
  const form = useNewPassword(schemaAfter(oldPassword));
  const [isAsking, setIsAsking] = useState(false);
  const stay = () => setIsAsking(false);

  function leave() {
    if (form.checked) setIsAsking(true);
    else goBack();
  }
  useBackKey(leave);

  function refusalOf(failure: unknown) {
    const { errCode, desc } = firstError(failure);
    const isRefused = responseOf(failure)?.status === 400;
    if (!isRefused && errCode !== CHANGED_TOO_RECENTLY) return undefined;
    const reason = isRefused
      ? desc
      : 'The password cannot be changed because it has not been long enough since the last password change';
    return { title: 'Something Went Wrong', text: `Please Try again later or call customer support.\n${reason}` };
  }

  return (
    <>
      <PasswordStep
        header="Change Password"
        onBack={leave}
        onClose={leave}
        title="Enter Your new Password"
        button="Update"
        form={form}
        save={(newPassword) =>
          saveChangedPassword({
            mobileNumber,
            oldPassword,
            newPassword,
            confirmPassword: newPassword,
          })
        }
        refusalOf={refusalOf}
        onSaved={() => {
          openByName('ChangePasswordSuccess');
          void logout();
        }}
      />
      <ExitAlert
        isVisible={isAsking}
        titleText="Do you really want to exit the page?"
        descriptionText=""
        secondaryButtonText="No"
        onPressSecondaryButton={stay}
        primaryButtonText="Yes"
        onPressPrimaryButton={() => {
          stay();
          open('Profile');
        }}
        onPressClose={stay}
        onPressBackdrop={stay}
      />
    </>
  );
}
