/*
 * Renders a level and its unit on a shared baseline, so that the differently styled texts line up.
 */
import { StyleSheet, View } from 'react-native';
import { FontedText } from '@/ui/text/FontedText';
import { cardTexts } from './cardTexts';

export const Level = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <FontedText text={text} style={cardTexts.level} />
    <FontedText text=" mmol/L" style={cardTexts.text} />
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'baseline' } });
