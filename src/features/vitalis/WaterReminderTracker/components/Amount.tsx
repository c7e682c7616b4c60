import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { GLASS_ML, type Glasses } from '../glasses';

/** A day's intake against its goal. */
export const Amount = ({ drunk, goal }: Glasses) => (
  <View accessible>
    <View style={styles.row}>
      <FontedText text={drunk * GLASS_ML} style={styles.drunk} />
      <FontedText text={` / ${goal * GLASS_ML}`} style={styles.goal} />
    </View>
    <FontedText text="millilitre (ml)" color={COLORS.darkgray2} style={styles.unit} />
  </View>
);

const { OrvantaCircular } = fontFamily;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  drunk: { fontFamily: OrvantaCircular.Bold, fontSize: 34, lineHeight: 42 },
  goal: { fontFamily: OrvantaCircular.Bold, fontSize: 19, lineHeight: 26, color: COLORS.darkgray2 },
  unit: textStyles.regular,
});
