import UserRound from 'lucide-react-native/icons/user-round';
import { useWindowDimensions } from 'react-native';
import { Avatar, type AvatarProps } from '@/ui/photos/Avatar/Avatar';

/** The picture at the head of the member form. */
export const EditProfilePicture = (props: Omit<AvatarProps, 'size' | 'icon'>) => (
  <Avatar {...props} icon={UserRound} size={useWindowDimensions().width * 0.16} />
);
