import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../../base/palette';
import { fontFamily } from '../../../../base/theme';
import { callHotline, promptHotline } from '../../../../platform/callHotline';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { FontedText } from '../../../../ui/FontedText/FontedText';
import { Paragraph } from '../../../../ui/Paragraph/Paragraph';

/** Whom to call when no code arrives. */
export function SupportNote({ journey }: { journey: 'login' | 'registration' }) {
  const { translate } = useLocalization();
  return (
    <View style={styles.note}>
      <Paragraph>
        <FontedText text={translate(journey, 'customer_support_text_1')} style={styles.text} />
        <FontedText
          text={translate(journey, 'customer_support_text_2')}
          color={COLORS.blue2}
          style={[styles.text, styles.link]}
          onTextPress={journey === 'login' ? callHotline : promptHotline}
        />
        <FontedText text={translate(journey, 'customer_support_text_3')} style={styles.text} />
      </Paragraph>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { padding: 16, borderRadius: 8, backgroundColor: COLORS.lightgray },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 23 },
  link: { fontFamily: fontFamily.NotoSans.Bold },
});
