import { Pressable, type PressableProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { fontFamily, textDarkColor } from '../../base/theme';
import { FontedText } from '../FontedText/FontedText';
import { Paragraph } from '../Paragraph/Paragraph';

type Props = Omit<PressableProps, 'style' | 'children'> & {
  title?: string;
  /** The searched text, which stands out in the title. A title without it shows no row. */
  ambulanceName?: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<ViewStyle>;
};

export function SearchListCard({ title = 'listTitle', ambulanceName = '', containerStyle, textStyle, ...line }: Props) {
  const start = title.toLowerCase().indexOf(ambulanceName.toLowerCase());
  const end = start + ambulanceName.length;
  return (
    <View style={[styles.box, containerStyle]}>
      {start >= 0 && (
        <Pressable
          role="button"
          aria-label={title}
          {...line}
          style={({ pressed }) => [styles.line, textStyle, pressed && styles.pressed]}
        >
          <Paragraph>
            <FontedText text={title.slice(0, start)} style={styles.text} />
            <FontedText text={title.slice(start, end)} style={[styles.text, styles.found]} />
            <FontedText text={title.slice(end)} style={styles.text} />
          </Paragraph>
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
