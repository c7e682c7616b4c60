/*
 * Puts a heading and a text above a centre area where the loader's own content is drawn over the
 * ripples. The background picture comes first among the siblings and is positioned absolutely, so
 * everything else lies on top of it. The close button only raises the question about quitting,
 * which holds the actual navigation away.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { images } from '@/features/shared/Images/images';
import { TitleBand } from '@/ui/headers/TitleBand';
import { BottomInset } from '@/ui/pages/BottomInset';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { QuitRecommendations } from './QuitRecommendations';
import { Ripples } from './Ripples';

/** The layout shared by both recommendation loaders. */
export function LoaderFrame({ children }: { children: ReactNode }) {
  // Spacing follows the window: a height of 800 gives 64 points above the texts and at least 360
  // for the centre. Whatever does not fit can be scrolled.
  const { height } = useWindowDimensions();
  const [isQuitting, setIsQuitting] = useState(false);
  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" />
      <Picture source={images.AIBackground} contentFit="cover" style={StyleSheet.absoluteFill} />
      <TitleBand showBackButton={false} color={COLORS.black} onPressClose={() => setIsQuitting(true)} />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[styles.texts, { paddingTop: height * 0.08 }]}>
          <FontedText role="heading" text="Top Products & Services, specially curated for you" style={styles.title} />
          <FontedText
            text="Let us recommend relevant Products & Services, based on what People like you are also buying or using."
            style={styles.text}
          />
        </View>
        <View style={[styles.middle, { minHeight: height * 0.45 }]}>
          <Ripples />
          {children}
        </View>
        <BottomInset />
      </ScrollView>
      <QuitRecommendations isVisible={isQuitting} onClose={() => setIsQuitting(false)} />
    </View>
  );
}

/**
 * Both the content and the centre area grow, so on a tall window the centre takes the height that
 * the texts leave.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1 },
  texts: { gap: 12, paddingHorizontal: 24 },
  title: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 22, lineHeight: 28 },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 17, lineHeight: 25 },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
