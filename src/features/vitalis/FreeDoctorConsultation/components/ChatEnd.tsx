/*
 * Renders a note with a heading and a hint joined from seven translated pieces, with two buttons
 * of equal width below it. It keeps no state, and where the buttons lead is left to the two
 * callbacks. The whole block is a polite live region, so a screen reader can announce it without
 * cutting off what it is reading.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';

type Props = { onHome: () => void; onShop: () => void };

/**
 * Suffixes of the keys end_note_part_1 to end_note_part_7, in reading order. Pieces 2, 4 and 6 are
 * set in bold, so a translation must be split with the words to stress in the even pieces.
 */
const PIECES = [1, 2, 3, 4, 5, 6, 7] as const;

/** Shown below a finished chat: a prescription reminder and navigation buttons. */
export function ChatEnd({ onHome, onShop }: Props) {
  const { translate } = useLocalization();
  // Listed from left to right. The variant doubles as the React key, so two buttons must not share
  // one.
  const buttons = [
    { text: translate('freedoctorconsultation', 'home_button'), variant: 'secondary', onPress: onHome },
    { text: translate('freedoctorconsultation', 'health_mart_button'), variant: 'primary', onPress: onShop },
  ] as const;
  return (
    <View role="status" aria-live="polite" style={styles.end}>
      <View style={styles.note}>
        <FontedText
          role="heading"
          text={translate('freedoctorconsultation', 'chat_end_message')}
          style={styles.title}
        />
        <View style={styles.hint}>
          <View>
            <Info size={24} color={COLORS.blue2} />
          </View>
          <Paragraph style={styles.text}>
            {PIECES.map((piece) => (
              <FontedText
                key={piece}
                text={translate('freedoctorconsultation', `end_note_part_${piece}`)}
                style={[styles.text, piece % 2 === 0 && styles.bold]}
              />
            ))}
          </Paragraph>
        </View>
      </View>
      <View style={styles.buttons}>
        {buttons.map((button) => (
          <OrvantaButton key={button.variant} {...button} style={styles.button} />
        ))}
      </View>
    </View>
  );
}

/**
 * bold replaces only the font family and works because it follows text in the style array.
 * flexShrink lets the hint wrap beside the icon, and flex: 1 with minWidth: 0 keeps both buttons
 * equally wide however long their labels are.
 */
const styles = StyleSheet.create({
  end: { gap: 16, paddingVertical: 16 },
  note: { padding: 16, borderRadius: 12, backgroundColor: COLORS.lightgray },
  title: textStyles.largeBold,
  hint: {
    flexDirection: 'row',
    gap: 12,
    marginTop: 12,
    paddingTop: 12,
    borderTopWidth: 1,
    borderColor: COLORS.gray,
  },
  text: { flexShrink: 1, fontFamily: fontFamily.NotoSans.Regular, fontSize: 15, lineHeight: 22 },
  bold: { fontFamily: fontFamily.NotoSans.Bold },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
});
