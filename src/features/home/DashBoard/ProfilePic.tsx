import UserRound from 'lucide-react-native/icons/user-round';
import { useWindowDimensions } from 'react-native';
import { pngSource } from '@/base/images';
import { Avatar, type AvatarProps } from '@/ui/photos/Avatar/Avatar';

type Props = Omit<AvatarProps, 'size' | 'icon'>;

/** The signed-in user's photo (bare base64), else the initials, else an icon. */
export const ProfilePic = ({ imageURL, ...rest }: Props) => (
  <Avatar
    {...rest}
    imageURL={imageURL && pngSource(imageURL)}
    size={useWindowDimensions().width * 0.1}
    icon={UserRound}
  />
);
