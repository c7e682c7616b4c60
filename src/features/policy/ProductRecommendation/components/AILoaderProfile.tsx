/*
 * Fills the shared avatar with the profile's photo and names; an empty first name falls back to
 * the given name.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { useWindowDimensions } from 'react-native';
import { pngSource } from '@/base/images';
import { useAuth } from '@/state/AuthProvider';
import { useGivenName } from '@/state/hooks/useGivenName';
import { Avatar } from '@/ui/photos/Avatar/Avatar';

/** The signed-in user's avatar. `size` is its diameter in points. */
export function AILoaderProfile({ size }: { size?: number }) {
  // Without a size, the avatar takes 30% of the window's width: 117 points in a window of 390.
  const { width } = useWindowDimensions();
  const { profile } = useAuth();
  const givenName = useGivenName();
  return (
    <Avatar
      imageURL={pngSource(profile?.profilePhoto)}
      fname={profile?.firstName || givenName}
      lname={profile?.lastName}
      size={size ?? width * 0.3}
      icon={UserRound}
    />
  );
}
