import { Animated, StyleSheet } from 'react-native';
import { fontFamily } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import type { PathwayPage } from '../pathwayPages';

type Props = {
  item: PathwayPage;
  index: number;
  itemWidth: number;
  itemHeight: number;
  /** The strip's scroll offset; a heading fades out over one page. */
  fadeRef: Animated.Value;
};

/** A pathway's name, centred on its image. */
export function CenterHeading({ item, index, itemWidth, itemHeight, fadeRef }: Props) {
  const isBangla = useLocalization().language === 'bd';
  const opacity = fadeRef.interpolate({
    inputRange: [(index - 1) * itemWidth, index * itemWidth, (index + 1) * itemWidth],
    outputRange: [0, 1, 0],
    extrapolate: 'clamp',
  });
  // On native, a percentage would be relative to the whole strip.
  const paddingHorizontal = itemWidth * 0.15;
  return (
    <Animated.View style={[styles.place, { width: itemWidth, height: itemHeight, paddingHorizontal, opacity }]}>
      <FontedText text={isBangla ? item.titleInBd : item.title} style={styles.text} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { justifyContent: 'center' },
  text: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 18, lineHeight: 23, textAlign: 'center' },
});
