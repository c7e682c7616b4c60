import { StyleSheet, View } from 'react-native';
import { FontedText } from '@/ui/text/FontedText';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';

type Props = { texts: string[]; markerOf: (index: number) => string; gap: number };

/** The list behind `OrderedList` and `UnorderedList`. Its items may have bold runs between double asterisks. */
export const MarkedList = ({ texts, markerOf, gap }: Props) => (
  <View>
    {texts.map((text, index) => (
      <View key={markerOf(index) + text} style={styles.row}>
        <FontedText text={markerOf(index)} style={[styles.marker, { marginRight: gap }]} />
        <View style={styles.text}>
          <MarkedParagraph text={text} style={{ lineHeight: 22 }} />
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 4 },
  marker: { fontFamily: 'NotoSans-Regular', fontSize: 16, lineHeight: 23, letterSpacing: -0.16 },
  text: { flex: 1 },
});
