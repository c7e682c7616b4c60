/*
 * Lays out the home header: a caller's `user` element on the left, the bell on the right and
 * optional children below, all over the image. The two home headers supply the element and a base
 * height, and this component adapts that height to the notch.
 */
import Bell from 'lucide-react-native/icons/bell';
import BellDot from 'lucide-react-native/icons/bell-dot';
import type { ReactNode } from 'react';
import { Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useInsets } from '@/ui/pages/useInsets';
import { useWords } from '@/ui/text/words';
import { HeaderPicture } from '../HeaderPicture/HeaderPicture';
import { useBandHeight } from '../TitleBand';

export type HomeHeaderProps = {
  /**
   * Not read by HomeBand, like `onPressProfile`: the callers take both out to build `user`.
   */
  userName?: string;
  isLoggedIn?: boolean;
  isNotificationUnread?: boolean;
  onPressProfile?: () => void;
  onPressNotification?: () => void;
};

type Props = HomeHeaderProps & {
  /** On a phone without a notch. */ height: number;
  user: ReactNode;
  children?: ReactNode;
};

/** The greeting over the header image, with the bell of a signed-in user. */
export function HomeBand({
  isLoggedIn = false,
  isNotificationUnread = false,
  onPressNotification,
  height,
  user,
  children,
}: Props) {
  const words = useWords();
  const { top } = useInsets();
  const band = useBandHeight();
  const BellIcon = isNotificationUnread ? BellDot : Bell;
  // The band is 90 points high until the top inset exceeds 42, so only the excess is added: an
  // inset of 59 gives a band of 107, and a height of 155 becomes 172. The picture comes before the
  // row because later siblings are drawn on top.
  return (
    <View style={[styles.header, { minHeight: height + band - 90, paddingTop: top }]}>
      <StatusBar barStyle="light-content" />
      <HeaderPicture />
      <View style={styles.row}>
        {user}
        {isLoggedIn && (
          <Pressable
            role="button"
            aria-label={isNotificationUnread ? words.unreadNotifications : words.notifications}
            onPress={() => onPressNotification?.()}
            style={({ pressed }) => [styles.bell, pressed && { opacity: 0.5 }]}
          >
            <BellIcon size={20} color={COLORS.white} />
          </Pressable>
        )}
      </View>
      {children}
    </View>
  );
}

/**
 * The bell's 20-point icon has 12 points of touch area on each side; the negative margins cancel
 * them, so the icon itself lines up with the padding.
 */
const styles = StyleSheet.create({
  header: { justifyContent: 'flex-end', paddingHorizontal: 16, paddingBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  bell: { width: 44, height: 44, marginRight: -12, marginBottom: -12, alignItems: 'center', justifyContent: 'center' },
});
