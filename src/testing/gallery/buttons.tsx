import Download from 'lucide-react-native/icons/download';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useLocalization } from '@/state/LocalizationProvider';
import { Button } from '@/ui/buttons/Button';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';

const variants = ['primary', 'secondary', 'link', 'primary-reverse', 'secondary-reverse'] as const;
const nothing = () => {};

export default function Buttons() {
  const { translate } = useLocalization();
  const text = translate('login', 'login');
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {variants.map((variant) => (
        <View key={variant} style={[styles.row, variant.endsWith('reverse') && styles.dark]}>
          <OrvantaButton variant={variant} text={text} />
          <OrvantaButton variant={variant} text={text} icon={Download} size="medium" />
          <OrvantaButton variant={variant} text={text} isDisabled />
        </View>
      ))}
      <OrvantaButton text={translate('dashboard', 'explore_more_button')} isFullWidth />
      <View style={styles.row}>
        <Button text={text} onPress={nothing} />
        <Button text={text} onPress={nothing} primary={false} />
        <Button text={text} onPress={nothing} primary={false} whiteReversed />
        <Button text={text} onPress={nothing} disabled />
        <Button text={text} onPress={nothing} loading />
        <Button text={text} onPress={nothing} bgColor={COLORS.green3} fgColor={COLORS.black} />
      </View>
      <Button text={text} onPress={nothing} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { padding: 16, gap: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 8 },
  dark: { backgroundColor: COLORS.blue1 },
});
