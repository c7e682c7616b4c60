/*
 * Draws a pressable tile with a gradient stripe on top, the title and optional badge below it, and
 * an icon with the tier's name at the foot. It keeps no state; size, colours and texts all come
 * from props. Server colours pass through `stripeColors` before they reach the gradient.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Pressable, processColor, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import { cardSurface } from '@/ui/cards/cardStyle';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { NewBadge } from './NewBadge';

/**
 * The defaults replace undefined only, so a null would pass through.
 */
type Props = {
  title?: string;
  isNew?: boolean;
  /** The colours of the stripe along the top edge. */
  gradientColor?: string[];
  /** A key of `dashboardIcons`. */
  icon?: string;
  /** The name of the tier that the service requires. */
  isPremiumText?: string;
  /**
   * Affects only the tag's colour, teal or blue; the wording comes from `isPremiumText`.
   */
  isPremium?: boolean;
  /** Takes the whole row. */
  isWide?: boolean;
  onPressCard?: () => void;
};

/** A gradient needs at least two colours, and an invalid one throws on native. */
function stripeColors(colors: string[]): [string, string, ...string[]] {
  // Comparing with null keeps "transparent", whose processed value is 0. A single valid colour is
  // used twice: ['#ff0000'] gives a plain red stripe.
  const [first, second = first, ...rest] = colors.filter((color) => processColor(color) != null);
  // With no valid colour left, `first` is undefined and the theme's teal pair is used.
  return first && second ? [first, second, ...rest] : [COLORS.teal, COLORS.teal1];
}

/** A service card. */
export const CardSquare = ({
  title = 'Free Doctor Consultation',
  isNew = false,
  gradientColor = [],
  icon = '',
  isPremiumText = 'PREMIUM',
  isPremium = false,
  isWide = false,
  onPressCard,
}: Props) => (
  <Pressable
    role="button"
    onPress={onPressCard}
    style={({ pressed }) => [styles.tile, isWide && styles.wide, pressed && styles.pressed]}
  >
    <LinearGradient
      colors={stripeColors(gradientColor)}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.stripe}
    />
    <View style={styles.texts}>
      <FontedText text={title} style={styles.title} />
      {isNew && <NewBadge />}
    </View>
    <View style={styles.foot}>
      {icon ? <Picture source={dashboardIcons[icon]} contentFit="contain" style={styles.icon} /> : null}
      <FontedText
        text={isPremiumText.toUpperCase()}
        color={isPremium ? COLORS.teal : COLORS.blue2}
        numberOfLines={1}
        style={styles.tag}
      />
    </View>
  </Pressable>
);

const { NotoSans } = fontFamily;
/**
 * Two tiles of 48% leave a 4% gap when the row spreads them apart. The top padding of 17 is the
 * usual 12 plus the 5 of the stripe, which is positioned absolutely and takes no space itself. The
 * foot's minimum height equals the icon's, so tiles without an icon keep the same layout.
 */
const styles = StyleSheet.create({
  tile: {
    ...cardSurface,
    width: '48%',
    minHeight: 110,
    justifyContent: 'space-between',
    gap: 12,
    padding: 12,
    paddingTop: 17,
    overflow: 'hidden',
  },
  wide: { width: '100%' },
  pressed: { backgroundColor: COLORS.selected },
  stripe: { position: 'absolute', top: 0, left: 0, right: 0, height: 5 },
  texts: { alignItems: 'flex-start', gap: 6 },
  title: { fontFamily: NotoSans.SemiBold, fontSize: 14, lineHeight: 19 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, minHeight: 32 },
  icon: { width: 32, height: 32 },
  tag: { flexShrink: 1, fontFamily: NotoSans.Bold, fontSize: 11, lineHeight: 16 },
});
