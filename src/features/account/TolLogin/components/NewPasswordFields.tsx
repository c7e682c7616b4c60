import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../../../base/palette';
import { fontFamily } from '../../../../base/theme';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { FontedText } from '../../../../ui/FontedText/FontedText';
import { Input } from '../../../../ui/Input/Input';
import { PARTS } from '../passwordRules';
import type { useNewPassword } from '../useNewPassword';

const spoken = { en: { met: 'Done', unmet: 'Missing' }, bd: { met: 'আছে', unmet: 'নেই' } };

/** Both entries, and below them what the password must hold. */
export function NewPasswordFields({ form }: { form: ReturnType<typeof useNewPassword> }) {
  const { translate } = useLocalization();
  return (
    <>
      <Input
        {...form.entry}
        label={translate('registration', 'password_field')}
        secureTextEntry
        autoComplete="new-password"
      />
      <Input
        {...form.again}
        label={translate('registration', 'confirm_password_field')}
        secureTextEntry
        autoComplete="new-password"
        style={styles.again}
      />
      <FontedText text={translate('registration', 'password_instruction_title')} style={styles.title} />
      {(Object.keys(PARTS) as (keyof typeof PARTS)[]).map((part) => (
        <PasswordRuleRow key={part} part={part} checked={form.checked} />
      ))}
    </>
  );
}

type RowProps = { part: keyof typeof PARTS; checked: { password?: string } | undefined };

/** A password that nobody has typed yet breaks no rule. */
function PasswordRuleRow({ part, checked }: RowProps) {
  const { translate, language } = useLocalization();
  const text = translate('registration', part);
  if (!checked) return <FontedText text={`• ${text}`} style={styles.text} />;
  const isMet = checked.password === undefined || PARTS[part](checked.password);
  const Icon = isMet ? Check : X;
  const color = isMet ? COLORS.teal : COLORS.red;
  const { met, unmet } = spoken[language === 'bd' ? 'bd' : 'en'];
  return (
    <View style={styles.row}>
      <View role="img" aria-label={isMet ? met : unmet}>
        <Icon size={16} color={color} />
      </View>
      <FontedText text={text} color={color} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  again: { marginTop: 16 },
  title: { marginTop: 24, marginBottom: 4, fontFamily: fontFamily.NotoSans.Bold, fontSize: 16, lineHeight: 23 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1, fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 27 },
});
