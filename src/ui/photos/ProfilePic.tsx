import { useWindowDimensions } from 'react-native';
import { Avatar, type AvatarProps } from './Avatar/Avatar';

/** The image on a member's card. */
export const ProfilePic = (props: Omit<AvatarProps, 'size' | 'icon'>) => (
  <Avatar {...props} size={useWindowDimensions().width * 0.1} />
);
