import { NoticeSheet } from '@/ui/sheets/NoticeSheet';

type Props = { isVisible: boolean; onClose: () => void };

/** The account with this e-mail address is being deleted, which takes a while. */
export const DeletionPendingSheet = ({ isVisible, onClose }: Props) => (
  <NoticeSheet
    isVisible={isVisible}
    title="Request to delete your account is in progress"
    text="Please register again in 72 hours after submitting your account deletion request. We are glad to have you back!&nbsp;"
    button="Close"
    onClose={onClose}
  />
);
