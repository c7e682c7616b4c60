/*
 * Renders the icon row that the page headers share and defines the height they align to. The row
 * sits at the bottom of the band, below the top inset, so other headers can derive their own
 * heights from `useBandHeight`. Both icons go through BandButton, which keeps their touch areas
 * equal whatever the icon size.
 */
import type { LucideIcon } from 'lucide-react-native';
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import X from 'lucide-react-native/icons/x';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';

/** The distance from the bottom of the band to the middle of its icons. */
export const ICON_LINE = 24;

/** The band's height, which grows with a tall notch. */
export const useBandHeight = () => Math.max(90, useInsets().top + 2 * ICON_LINE);

/** The icon's `width` sets its size. */
type IconStyle = StyleProp<ViewStyle>;

export type TitleBandProps = {
  title?: string;
  titleID?: string;
  color?: string;
  showBackButton?: boolean;
  onPressBack?: () => void;
  backIconStyle?: IconStyle;
  showCloseButton?: boolean;
  onPressClose?: () => void;
  closeIcon?: LucideIcon;
  closeIconStyle?: IconStyle;
  /**
   * The close button's test ID; the step headers change it when they have no progress bar.
   */
  closeID?: string;
};

/** The top row of every page header: back, title, close. */
export function TitleBand({
  title,
  titleID,
  color = COLORS.white,
  showBackButton = true,
  onPressBack,
  backIconStyle,
  showCloseButton = true,
  onPressClose,
  closeIcon = X,
  closeIconStyle,
  closeID = 'close-btn',
}: TitleBandProps) {
  const words = useWords();
  const { top } = useInsets();
  const back = { icon: ArrowLeft, label: words.back, testID: 'back-btn', onPress: onPressBack, style: backIconStyle };
  const close = {
    icon: closeIcon,
    label: words.close,
    testID: closeID,
    onPress: onPressClose,
    style: closeIconStyle,
  };
  // The empty views take the place of hidden buttons, so the title stays centred. With `box-none`,
  // touches beside the buttons reach whatever lies beneath, which matters when the band overlays
  // scrolling content.
  return (
    <View pointerEvents="box-none" style={[styles.band, { minHeight: useBandHeight(), paddingTop: top }]}>
      <View pointerEvents="box-none" style={styles.row}>
        {showBackButton ? <BandButton {...back} color={color} /> : <View style={styles.place} />}
        {title ? (
          <FontedText
            role="heading"
            testID={titleID}
            text={title}
            numberOfLines={2}
            color={color}
            style={styles.title}
          />
        ) : null}
        {showCloseButton ? <BandButton {...close} color={color} /> : <View style={styles.place} />}
      </View>
    </View>
  );
}

type BandButtonProps = {
  icon: LucideIcon;
  label: string;
  testID: string;
  color: string;
  onPress?: () => void;
  style: IconStyle;
};

/**
 * Calls the handler without the press event, and does nothing if there is no handler.
 */
function BandButton({ icon: Icon, label, testID, color, onPress, style }: BandButtonProps) {
  // Only a numeric width sizes the icon; a percentage or a missing width gives 20. The whole style
  // also goes to the view around the icon, so margins take effect there.
  const { width } = StyleSheet.flatten(style) ?? {};
  return (
    <Pressable
      role="button"
      aria-label={label}
      testID={testID}
      onPress={() => onPress?.()}
      style={({ pressed }) => [styles.place, pressed && styles.pressed]}
    >
      <View style={style}>
        <Icon size={typeof width === 'number' ? width : 20} color={color} />
      </View>
    </Pressable>
  );
}

/**
 * These numbers belong together: half of the 44-point place plus the bottom padding of 2 is
 * ICON_LINE, 24. At the sides, 4 of padding plus 12 beside a 20-point icon puts its edge at 16,
 * the padding of the texts in TallHeader.
 */
const styles = StyleSheet.create({
  band: { justifyContent: 'flex-end', paddingBottom: 2, paddingHorizontal: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  place: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  title: { flex: 1, fontFamily: fontFamily.NotoSans.Bold, fontSize: 14, lineHeight: 19, textAlign: 'center' },
});
