import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';

export function RetryButton({ onPress }: { onPress: () => void }) {
  const text = useLocalization().language === 'bd' ? 'আবার চেষ্টা করুন' : 'Try again';
  return <OrvantaButton variant="secondary" text={text} onPress={() => onPress()} style={{ alignSelf: 'center' }} />;
}
