import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { openAddress } from '@/platform/app';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  title: string;
  email?: string;
  /** Several numbers are separated by commas. */
  tel?: string;
  /** Plain text, without a link. */
  text?: string;
};

/** The insurer's contact details. A tap starts an e-mail or dials the number. */
export const ContactDetails = ({ title, email = '', tel = '', text = '' }: Props) => (
  <View style={styles.row}>
    <FontedText text={title} style={styles.label} />
    <View style={styles.values}>
      {(email || tel)
        .split(',')
        .filter((piece) => piece.trim())
        .map((piece) => (
          <Pressable
            key={piece}
            role="link"
            style={styles.value}
            onPress={() =>
              void openAddress(email ? `mailto:${piece}` : `tel:${piece.replaceAll(' ', '')}`).catch(() => {})
            }
          >
            <FontedText text={piece.trim()} style={styles.text} />
          </Pressable>
        ))}
      {!email && !tel && (
        <FontedText text={text.trim().replace(/ *, */g, '\n') || '-'} style={[styles.text, styles.plain]} />
      )}
    </View>
  </View>
);

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { width: 90, fontFamily: NotoSans.Regular, fontSize: fontSizes.labels, color: COLORS.darkgray2 },
  values: { flex: 1, minHeight: 44, justifyContent: 'center' },
  value: { minHeight: 44, justifyContent: 'center' },
  text: { fontFamily: NotoSans.SemiBold, fontSize: fontSizes.body, color: COLORS.blue2 },
  plain: { fontFamily: NotoSans.Regular, color: COLORS.darkestgray },
});
