import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { images } from '@/features/shared/Images/images';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  /** The insurer knows enough of the user to recommend without questions. */
  isAIBasedJourney: boolean;
};

/** Links to the product recommendations. */
export function ProductBanner({ isAIBasedJourney }: Props) {
  const discover = () => open(isAIBasedJourney ? 'AIBasedLoader' : 'ProductRecommendationJourney');
  return (
    <Pressable accessible={false} focusable={false} onPress={discover} style={styles.banner}>
      <Picture source={images.productBanner} contentFit="cover" style={StyleSheet.absoluteFill} />
      <Waves />
      <View style={styles.texts}>
        <FontedText
          text="Recommendations Specially For You"
          color={COLORS.white}
          maxFontSizeMultiplier={1.15} // the first word has to fit beside the umbrella
          style={styles.title}
        />
        <OrvantaButton variant="secondary-reverse" size="medium" text="Discover More" onPress={discover} />
      </View>
    </Pressable>
  );
}

/** A value that loops from 0 to 1 and back while the screen is focused. */
function useTide() {
  const [tide] = useState(() => new Animated.Value(0));
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const to = (toValue: number) =>
      Animated.timing(tide, {
        toValue,
        duration: 2000,
        easing: Easing.inOut(Easing.quad),
        useNativeDriver: nativeDriver,
        isInteraction: false,
      });
    const loop = Animated.loop(Animated.sequence([to(1), to(0)]));
    loop.start();
    return () => loop.stop();
  }, [tide, isFocused]);
  return (start: number, end: number) => tide.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
}

/** A swaying umbrella in front of expanding rings. */
function Waves() {
  const between = useTide();
  return (
    <View aria-hidden pointerEvents="none" style={styles.side}>
      {[170, 115].map((size) => (
        <Animated.View
          key={size}
          style={[
            styles.ring,
            { width: size, height: size, borderRadius: size / 2, transform: [{ scale: between(0.85, 1.1) }] },
          ]}
        />
      ))}
      <Animated.View style={{ transform: [{ translateY: between(4, -4) }] }}>
        <Picture source={require('../pictures/umbrella.svg')} contentFit="contain" style={styles.umbrella} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { minHeight: 140, flexDirection: 'row', alignItems: 'center', borderRadius: 10, overflow: 'hidden' },
  texts: { width: '60%', paddingVertical: 16, paddingLeft: 16, gap: 12 },
  title: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 20, lineHeight: 24 },
  side: { ...StyleSheet.absoluteFill, left: '60%', alignItems: 'center', justifyContent: 'center' },
  ring: { position: 'absolute', backgroundColor: COLORS.white, opacity: 0.12 },
  umbrella: { width: 130, height: 90 },
});
