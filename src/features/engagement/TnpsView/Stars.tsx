import Star from 'lucide-react-native/icons/star';
import { Pressable, StyleSheet, View } from 'react-native';
import { toBanglaNumber } from '@/base/digits';
import { COLORS } from '@/base/theme/palette';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';

type Props = { label?: string; rating: number; isMissing: boolean; onRate: (rating: number) => void };

const STARS = [1, 2, 3, 4, 5];

export function Stars({ label, rating, isMissing, onRate }: Props) {
  const labelOf = useOwnTexts({
    en: (star: number) => `${star} ${star === 1 ? 'star' : 'stars'}`,
    bd: (star) => `${toBanglaNumber(star)} তারা`,
  });
  const empty = isMissing ? COLORS.red : COLORS.mediumgray;
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {STARS.map((star) => (
        <Pressable
          key={star}
          role="radio"
          aria-checked={star === rating}
          aria-label={labelOf(star)}
          onPress={() => onRate(star)}
          style={styles.star}
        >
          <Star
            size={35}
            color={star <= rating ? COLORS.star : empty}
            fill={star <= rating ? COLORS.star : 'transparent'}
          />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  star: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
});
