/*
 * Renders one pressable row of a searchable list and filters itself: each row compares its own
 * title with the search text, and `HighlightText` marks the match.
 */
import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fontFamily, textDarkColor } from '@/base/theme/theme';
import { HighlightText } from '@/ui/text/HighlightText';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  title?: string;
  /** The search text, highlighted in the title. The row is not rendered if the title lacks it. */
  ambulanceName?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Styles the pressable row, not the text in it.
   */
  textStyle?: StyleProp<ViewStyle>;
};

export function SearchListCard({ title = 'listTitle', ambulanceName = '', containerStyle, textStyle, ...line }: Props) {
  // Case does not matter: 'AMB' finds 'City Ambulance'. An empty search is contained in every
  // title, so all rows show.
  const isFound = title.toLowerCase().includes(ambulanceName.toLowerCase());
  // The outer box remains without a match, so any margin or height in `containerStyle` still takes
  // space.
  return (
    <View style={[styles.box, containerStyle]}>
      {isFound && (
        <Pressable
          role="button"
          aria-label={title}
          {...line}
          style={({ pressed }) => [styles.line, textStyle, pressed && styles.pressed]}
        >
          <HighlightText text={title} searching={ambulanceName} style={styles.text} foundStyle={styles.found} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: '4%' },
  line: {
    minHeight: 56,
    paddingVertical: 16,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: '#00000029',
  },
  pressed: { opacity: 0.5 },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24, color: textDarkColor },
  found: { fontFamily: fontFamily.NotoSans.Bold },
});
