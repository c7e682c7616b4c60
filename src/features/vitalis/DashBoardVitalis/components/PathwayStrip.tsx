import type { LucideIcon } from 'lucide-react-native';
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Animated, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { keyboardScrollable } from '@/platform/accessibility';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { Picture } from '@/ui/photos/Picture';
import { LandingVitalisImages } from '../images';
import type { PathwayPage } from '../pathwayPages';
import type { usePageStrip } from '../usePageStrip';
import { CenterHeading } from './CenterHeading';

const en = { back: 'Previous pathway', next: 'Next pathway' };
const bd: typeof en = { back: 'আগের পথ', next: 'পরের পথ' };

type Props = { pages: PathwayPage[]; pageWidth: number; strip: ReturnType<typeof usePageStrip> };

/** The page's image, overlaid with swipeable headings and two arrows. */
export function PathwayStrip({ pages, pageWidth, strip: { index, offset, back, next, strip } }: Props) {
  const { width } = useWindowDimensions();
  const words = useOwnTexts({ en, bd });
  const side = width * 0.73;
  const arrow = (way: 'back' | 'next', Icon: LucideIcon, onPress: () => void) => (
    <Pressable
      role="button"
      aria-label={words[way]}
      testID={`healthVitalisDetails-${way}-btn`}
      onPress={onPress}
      style={({ pressed }) => [styles.arrow, { width: width * 0.16 }, pressed && { opacity: 0.5 }]}
    >
      <Icon size={32} color={COLORS.blue2} />
    </Pressable>
  );
  return (
    <View style={[styles.box, { height: side }]}>
      <Picture
        source={LandingVitalisImages[pages[index]?.source ?? '']}
        contentFit="contain"
        style={[styles.picture, { width: side, height: side }]}
      />
      {arrow('back', ChevronLeft, back)}
      <Animated.ScrollView
        {...keyboardScrollable}
        {...strip}
        horizontal
        pagingEnabled
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
        testID="healthVitalisDetails-flat-list"
        style={{ width: pageWidth, flexGrow: 0 }}
      >
        {pages.map((page, position) => (
          <CenterHeading
            key={`${position}`}
            item={page}
            index={position}
            itemWidth={pageWidth}
            itemHeight={side}
            fadeRef={offset}
          />
        ))}
      </Animated.ScrollView>
      {arrow('next', ChevronRight, next)}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'stretch', justifyContent: 'space-between' },
  picture: { position: 'absolute', alignSelf: 'center', left: '13.5%' },
  arrow: { alignItems: 'center', justifyContent: 'center' },
});
