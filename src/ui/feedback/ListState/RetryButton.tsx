/*
 * Offers a retry in the user's language, and calls the handler without passing on anything from
 * the press.
 */
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';

export function RetryButton({ onPress }: { onPress: () => void }) {
  const text = useOwnTexts({ en: 'Try again', bd: 'আবার চেষ্টা করুন' });
  return <OrvantaButton variant="secondary" text={text} onPress={() => onPress()} style={{ alignSelf: 'center' }} />;
}
