import { StyleSheet, View } from 'react-native';
import { fontFamily, secondaryPurplishColor, textDarkColor } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  text?: string /** Several colours are rendered side by side. */;
  backgroundColor?: readonly string[];
  titleTxtColor?: string;
};

/** A title beside a small square in the pathway's colours. */
export const ServiceTitleText = ({
  text = 'Title',
  backgroundColor = [secondaryPurplishColor],
  titleTxtColor = textDarkColor,
}: Props) => (
  <View style={styles.row}>
    <View style={styles.square}>
      {backgroundColor.map((color) => (
        <View key={color} style={{ flex: 1, backgroundColor: color }} />
      ))}
    </View>
    <FontedText role="heading" text={text} numberOfLines={2} color={titleTxtColor} style={styles.title} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  square: { flexDirection: 'row', width: 17, height: 17, borderRadius: 5, overflow: 'hidden' },
  title: { flex: 1, fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 19, lineHeight: 24 },
});
