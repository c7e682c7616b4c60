import { useAuth } from '@/state/AuthProvider';
import { Loader } from '@/ui/feedback/PreLoader/Loader';
import { ExitAlert } from '@/ui/sheets/ExitAlert';

type Props = {
  isVisible?: boolean;
  onPressClose: () => void;
  onPressBackdrop: () => void;
  onPressCancel: () => void;
  onPressLogout: () => void;
};

/** The logout sheet of the second market, whose users sign in with the older login. */
export const LogoutModal = ({ onPressCancel, onPressLogout, ...sheet }: Props) =>
  useAuth().isLoading ? (
    <Loader />
  ) : (
    <ExitAlert
      {...sheet}
      titleText="Log out"
      descriptionText="Are you sure you want to log out?"
      secondaryButtonText="Cancel"
      onPressSecondaryButton={onPressCancel}
      primaryButtonText="Log Out"
      onPressPrimaryButton={onPressLogout}
    />
  );
