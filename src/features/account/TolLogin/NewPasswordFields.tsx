/*
 * Draws the entry of a new password from a form object made by useNewPassword; no value is stored
 * here. The two inputs spread their field props from the form, and each rule becomes a line that
 * receives the same checked result. That result turns a line from a plain bullet into a tick or a
 * cross.
 */
import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { Input } from '@/ui/fields/Input/Input';
import { FontedText } from '@/ui/text/FontedText';
import type { PasswordRules, useNewPassword } from './useNewPassword';

/**
 * Read out by a screen reader in place of the icon, which tells met from unmet by shape and colour
 * alone.
 */
const spoken = { en: { met: 'Done', unmet: 'Missing' }, bd: { met: 'আছে', unmet: 'নেই' } };

/** The password and confirmation fields, with the checklist of rules below. */
export const NewPasswordFields = ({ form }: { form: ReturnType<typeof useNewPassword> }) => (
  <>
    <Input {...form.entry} label={form.labels.password} secureTextEntry autoComplete="new-password" />
    <Input
      {...form.again}
      label={form.labels.confirmation}
      secureTextEntry
      autoComplete="new-password"
      style={styles.again}
    />
    <FontedText text={form.labels.checklist} style={styles.title} />
    {form.parts.map((part) => (
      <PasswordRuleLine key={part.text} {...part} checked={form.checked} />
    ))}
  </>
);

/**
 * An undefined checked means there is no result to show yet, while an object without a password is
 * a result with nothing to judge. The two look different: bullets for the first, ticks for the
 * second.
 */
type LineProps = PasswordRules['parts'][number] & { checked: { password?: string } | undefined };

/** A password that nobody has typed yet breaks no rule. */
function PasswordRuleLine({ text, isIn, checked }: LineProps) {
  const { met, unmet } = useOwnTexts(spoken);
  if (!checked) return <FontedText text={`• ${text}`} style={styles.text} />;
  // With checked as {} the rule counts as met without calling isIn. With { password: 'abc' } the
  // line gets a cross if isIn('abc') is false.
  const isMet = checked.password === undefined || isIn(checked.password);
  const Icon = isMet ? Check : X;
  const color = isMet ? COLORS.teal : COLORS.red;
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
