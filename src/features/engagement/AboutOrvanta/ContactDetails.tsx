import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../base/palette';
import { fontFamily, fontSizes } from '../../../base/theme';
import { openAddress } from '../../../platform/app';
import { FontedText } from '../../../ui/FontedText/FontedText';

type Props = { title: string; email?: string; tel?: string };

/** A way to reach the insurer: it writes to the address or dials the number. */
export const ContactDetails = ({ title, email = '', tel = '' }: Props) => (
  <View style={styles.row}>
    <FontedText text={title} style={styles.label} />
    <Pressable
      role="link"
      style={styles.value}
      onPress={() => void openAddress(email ? `mailto:${email}` : `tel:${tel.replaceAll(' ', '')}`).catch(() => {})}
    >
      <FontedText text={email || tel} style={styles.text} />
    </Pressable>
  </View>
);

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { width: 90, fontFamily: NotoSans.Regular, fontSize: fontSizes.labels, color: COLORS.darkgray },
  value: { flex: 1, minHeight: 44, justifyContent: 'center' },
  text: { fontFamily: NotoSans.SemiBold, fontSize: fontSizes.body, color: COLORS.blue2 },
});
