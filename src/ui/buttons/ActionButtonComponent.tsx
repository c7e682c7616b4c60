import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  title: string;
  textStyle?: StyleProp<TextStyle>;
  /** Replaces the chevron. */
  rightComponent?: ReactNode;
  /** A thin line under the row. */
  divider?: boolean;
  /** Without it only the control at the right can be pressed. */
  onPress?: () => void;
};

/** A row of a settings page. */
export function ActionButtonComponent({ title, textStyle, rightComponent, divider = false, onPress }: Props) {
  const content = (
    <>
      <FontedText text={title} style={[styles.title, textStyle]} />
      {rightComponent ?? <ChevronRight size={20} color={COLORS.darkestgray} />}
    </>
  );
  return (
    <View style={styles.ground}>
      {onPress ? (
        <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
          {content}
        </Pressable>
      ) : (
        <View style={styles.row}>{content}</View>
      )}
      {divider && <View style={styles.divider} />}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: COLORS.white },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, padding: 21 },
  pressed: { backgroundColor: COLORS.selected },
  title: {
    flex: 1,
    fontFamily: fontFamily.NotoSans.Regular,
    fontSize: fontSizes.labels,
    lineHeight: 20,
    color: COLORS.darkgray2,
  },
  divider: { height: 1, marginHorizontal: 16, backgroundColor: COLORS.gray },
});
