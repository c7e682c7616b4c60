/*
 * Draws a tappable tile with a round icon, an optional "new" badge and a title below. The whole
 * tile is one button, and its pressed state is handed down so that only the circle changes its
 * look. The title serves twice: as written for display, and with a line break turned into a space
 * for the accessibility label.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { labelOnPhones } from '@/platform/accessibility';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  source: PictureProps['source'];
  /** Line breaks affect only the layout. */
  title: string;
  onPress: () => void;
  /**
   * Adds the badge, whose wording follows `Language`. The accessibility label is built from the
   * title alone.
   */
  isNew?: boolean;
  /** Shows the badge in Bangla. */
  Language?: boolean;
  /**
   * Applied after the tile's own style, so a caller can set the width or override the alignment.
   */
  style?: StyleProp<ViewStyle>;
};

/** A service tile: a round icon and its name. */
export const Shortcut = ({ source, title, onPress, isNew = false, Language = false, style }: Props) => (
  <Pressable
    role="button"
    testID="Shortcut"
    {...labelOnPhones(title.replace('\n', ' '))}
    onPress={onPress}
    style={[styles.tile, style]}
  >
    {({ pressed }) => (
      <>
        <CircleWithImage image={source} isPressed={pressed} />
        {isNew && (
          <View style={styles.badge}>
            <FontedText text={Language ? 'নতুন' : 'NEW'} color={COLORS.white} style={styles.new} />
          </View>
        )}
        {/* At a larger font scale, phones break "Consultation" across two lines. */}
        <FontedText text={title} maxFontSizeMultiplier={1.15} style={styles.title} />
      </>
    )}
  </Pressable>
);

/**
 * Keeps the icon at 32 inside a circle of 60. The thicker border of the pressed state is drawn
 * inside that fixed size, so the tile does not shift under the finger.
 */
const CircleWithImage = ({ image, isPressed }: { image: PictureProps['source']; isPressed: boolean }) => (
  <View style={[styles.circle, isPressed && styles.pressed]}>
    <Picture source={image} contentFit="contain" style={styles.picture} />
  </View>
);

const { NotoSans } = fontFamily;
/**
 * The badge's negative margins pull it 10 up over the circle's lower edge and draw the title 4
 * closer, so a tile with a badge grows only slightly.
 */
const styles = StyleSheet.create({
  tile: { alignItems: 'center' },
  circle: {
    width: 60,
    height: 60,
    borderRadius: 30,
    borderWidth: 1,
    borderColor: COLORS.gray,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.white,
  },
  pressed: { borderWidth: 2, borderColor: COLORS.blue2, backgroundColor: COLORS.selected },
  picture: { width: 32, height: 32 },
  badge: { marginTop: -10, marginBottom: -4, paddingHorizontal: 6, borderRadius: 7, backgroundColor: COLORS.berry },
  new: { fontFamily: NotoSans.Bold, fontSize: 9, lineHeight: 14 },
  title: {
    maxWidth: 84,
    marginTop: 5,
    fontFamily: NotoSans.Regular,
    fontSize: 12,
    lineHeight: 15,
    textAlign: 'center',
  },
});
