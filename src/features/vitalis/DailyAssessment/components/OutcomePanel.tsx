/*
 * Lays out the outcome screens of the daily assessment: a picture, two texts and optional extra
 * content, with buttons at the bottom. The callers supply the texts and their own actions, while
 * the home button and the close button are added here. Both of these leave through `goHome`, so an
 * outcome never leads back to the answered questions from this panel.
 */
import type { ReactNode } from 'react';
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { TitleBand } from '@/ui/headers/TitleBand';
import { TouchGuard } from '@/ui/pages/Appear/TouchGuard';
import { useInsets } from '@/ui/pages/useInsets';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { goHome } from '../goHome';

type Props = {
  picture: PictureProps['source'];
  title: string;
  description: string;
  /** Rendered below the texts. */
  children?: ReactNode;
  /** The next actions, rendered above the home button. */
  buttons: ReactNode;
};

/** The full-screen outcome of today's health assessment. */
export function OutcomePanel({ picture, title, description, children, buttons }: Props) {
  const { translate } = useLocalization();
  const { width, height } = useWindowDimensions();
  const { bottom } = useInsets();
  // The height is capped by both screen dimensions, so the texts keep room on wide screens. At 400
  // by 800 the picture gets 320 by 220, as 220 is below 240; at 800 by 400 it gets 640 by 120.
  const drawing = { width: width * 0.8, height: Math.min(width * 0.55, height * 0.3) };
  // Order decides the layering: the background picture comes first and fills the page behind the
  // rest, and `TouchGuard` comes last, above the buttons.
  return (
    <View style={styles.page}>
      <Picture
        source={require('@/ui/pages/FeedbackSplashScreen/pictures/splash.svg')}
        contentFit="cover"
        style={StyleSheet.absoluteFill}
      />
      <StatusBar barStyle="light-content" />
      <TitleBand showBackButton={false} onPressClose={() => goHome()} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        <View style={styles.message}>
          <Picture source={picture} contentFit="contain" style={drawing} />
          <FontedText role="heading" text={title} color={COLORS.white} style={styles.title} />
          <FontedText text={description} color={COLORS.white} style={styles.description} />
          {children}
        </View>
        <View style={styles.buttons}>
          {buttons}
          <OrvantaButton
            isFullWidth
            variant="secondary-reverse"
            text={translate('dailyhealthassessment', 'dailyhealthassessment_button_2')}
            onPress={() => goHome('Home')}
          />
        </View>
      </ScrollView>
      <TouchGuard />
    </View>
  );
}

/**
 * Both `content` and `message` grow, so the message is centred in the free space and the buttons
 * sit at the bottom edge. On a small screen the content scrolls instead.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.blue2 },
  content: { flexGrow: 1, gap: 24, paddingHorizontal: 16 },
  message: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  title: { ...fontStyles.h2, lineHeight: 32, marginTop: 16, textAlign: 'center' },
  description: { ...fontStyles.body, lineHeight: 24, textAlign: 'center' },
  buttons: { gap: 12 },
});
