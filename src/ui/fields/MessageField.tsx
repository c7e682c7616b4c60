import { StyleSheet, TextInput, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { FontedText } from '@/ui/text/FontedText';
import { fieldText, noOutline } from './Input/FieldShell';

type Props = {
  value: string;
  onChangeText: (text: string) => void;
  /** The placeholder, also used as the accessibility label. */
  label?: string;
};

/** A message input that starts at two lines and grows with the text, up to a fraction of the screen. */
export function MessageField({ value, onChangeText, label }: Props) {
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.field, { maxHeight: height * 0.18 }]}>
      {/* A browser's field does not grow by itself: the same text behind it gives it its height. */}
      <View aria-hidden style={styles.measure}>
        <FontedText text={`${value}\u200b`} style={styles.text} />
      </View>
      <TextInput
        multiline
        value={value}
        onChangeText={onChangeText}
        aria-label={label}
        placeholder={label}
        placeholderTextColor={COLORS.darkgray2}
        cursorColor={COLORS.darkestgray}
        style={[StyleSheet.absoluteFill, styles.text, styles.entry]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { flex: 1, minHeight: 60, overflow: 'hidden' },
  measure: { opacity: 0 },
  text: { ...fieldText, lineHeight: 23, paddingVertical: 7 },
  entry: { textAlignVertical: 'top', ...noOutline },
});
