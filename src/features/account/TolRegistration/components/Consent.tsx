import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';

/** What the user agrees to by going on, with the documents behind it. */
export function Consent() {
  const { translate, language } = useLocalization();
  const [isReading, setIsReading] = useState(false);

  const openTerms = () =>
    open('TermsAndPrivacy', {
      title: translate('profile', 'label_termsnconditions'),
      region: 'bd',
      type: 'termsAndConditions',
      language,
    });
  const link = [styles.text, styles.link];
  return (
    <>
      <Paragraph style={[styles.text, styles.line]}>
        <FontedText text={translate('registration', 'enter_mobile_number_support_text_1')} style={styles.text} />
        <FontedText
          text={translate('registration', 'enter_mobile_number_support_text_2')}
          style={link}
          onTextPress={openTerms}
        />
        <FontedText
          text={translate('registration', 'enter_mobile_number_support_text_3')}
          style={link}
          onTextPress={() => setIsReading(true)}
        />
        <FontedText text={translate('registration', 'enter_mobile_number_support_text_4')} style={styles.text} />
      </Paragraph>
      <DeclarationSheet isVisible={isReading} onClose={() => setIsReading(false)} />
    </>
  );
}

/** The declaration and the disclaimer, piece by piece. */
const PARAGRAPHS = [
  [{ bold: 'declaration_title' }],
  [{ bold: 'kestrel' }, { plain: 'declaration_content' }],
  [{ bold: 'declaration_bullet_point', bullet: true }],
  [{ bold: 'disclaimer_title' }],
  [
    { plain: 'disclaimer_content_1' },
    { bold: 'kestrel' },
    { plain: 'disclaimer_content_2' },
    { bold: 'kestrel' },
    { plain: 'disclaimer_content_3' },
  ],
  [{ bold: 'disclaimer_content_4' }],
] as const;

function DeclarationSheet({ isVisible, onClose }: { isVisible: boolean; onClose: () => void }) {
  const { translate } = useLocalization();
  return (
    <Modal
      isVisible={isVisible}
      title={translate('registration', 'enter_mobile_declaration_n_disclamer')}
      onPressClose={onClose}
      onPressBackdrop={onClose}
    >
      <View style={styles.document}>
        {PARAGRAPHS.map((pieces, index) => (
          <Paragraph key={`${index}`}>
            {pieces.map((piece, place) => {
              const text = translate('registration', 'bold' in piece ? piece.bold : piece.plain);
              return (
                <FontedText
                  key={`${place}`}
                  text={`${'bullet' in piece ? '• ' : ''}${place ? text : text.trimStart()}`}
                  style={[styles.body, 'bold' in piece && styles.bold]}
                />
              );
            })}
          </Paragraph>
        ))}
        <OrvantaButton
          isFullWidth
          text={translate('registration', 'enter_mobile_accept_n_continue_button')}
          onPress={onClose}
        />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  text: { ...textStyles.regular, textAlign: 'center' },
  line: { marginBottom: 12 },
  link: { fontFamily: fontFamily.NotoSans.Bold, color: COLORS.blue2 },
  body: textStyles.large,
  bold: { fontFamily: fontFamily.NotoSans.Bold },
  document: { padding: 16, gap: 12 },
});
