import { StyleSheet, View } from 'react-native';
import { toBanglaNumber } from '@/base/digits';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';

const paragraphs = [
  'privacy_policy_content_1',
  'privacy_policy_content_2',
  'privacy_policy_content_3',
  'privacy_policy_content_4',
  'privacy_policy_content_5',
] as const;

/** The privacy terms of the home market. */
export function Privacypolicy() {
  const { language, translate } = useLocalization();
  return (
    <View style={styles.page}>
      {paragraphs.map((key, index) => (
        <View key={key} style={styles.row}>
          <FontedText
            text={language === 'bd' ? `${toBanglaNumber(index + 1)}।` : `${index + 1}.`}
            style={[styles.text, styles.number]}
          />
          <FontedText text={translate('termsandcondition', key)} style={[styles.text, styles.paragraph]} />
        </View>
      ))}
    </View>
  );
}

const { NotoSans } = fontFamily;
const styles = StyleSheet.create({
  page: { padding: 16, gap: 16 },
  row: { flexDirection: 'row' },
  text: textStyles.large,
  number: { fontFamily: NotoSans.Bold, width: 24 },
  paragraph: { flex: 1 },
});
