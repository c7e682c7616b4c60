import { LinearGradient } from 'expo-linear-gradient';
import { type DimensionValue, View } from 'react-native';
import { FontedText } from '@/ui/text/FontedText';

export const BAR_HEIGHT = 10;

type Props = {
  /** Such as "25%"; without it the bar is full. */
  percentage?: string;
  title?: string;
  height?: number;
  track?: string;
  gradient?: readonly [string, string];
};

/** Hidden from screen readers: the header above already gives the step's number. */
export function ProgressBar({
  percentage,
  title,
  height = BAR_HEIGHT,
  track = 'transparent',
  gradient = ['#4CA9A0', '#A4CE4E'],
}: Props) {
  return (
    <View aria-hidden={!title}>
      {title ? <FontedText text={title} fontSize={16} style={{ marginBottom: 16 }} /> : null}
      <View style={{ backgroundColor: track }}>
        <LinearGradient
          colors={gradient}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={{ width: (percentage || '100%') as DimensionValue, height }}
        />
      </View>
    </View>
  );
}
