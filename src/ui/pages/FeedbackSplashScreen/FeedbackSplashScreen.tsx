/*
 * Lays a scrolling column of icon, heading, description and buttons over a picture that fills the
 * page. Sizes and gaps are shares of the window, so the layout scales with the screen. The message
 * block takes up spare height and so pushes the buttons to the bottom; when there is none, the
 * column scrolls while the picture stays.
 */
import type { ReactNode } from 'react';
import {
  ScrollView,
  StatusBar,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { useInsets } from '../useInsets';

type Props = {
  /** The spelling matches what callers pass. */
  backgorundImage?: PictureProps['source'];
  /**
   * Comes after the absolute fill, so it can move or resize the picture.
   */
  backgroundStyle?: PictureProps['style'];
  iconImage?: PictureProps['source'];
  /**
   * Comes last, so it can override both the icon's square size and the gap below it.
   */
  customIconStyle?: PictureProps['style'];
  headingText?: string;
  titleStyles?: StyleProp<TextStyle>;
  descriptionText?: string;
  descriptionTextStyles?: StyleProp<TextStyle>;
  primaryBtnText?: string;
  /**
   * Called without the press event; when it is left out, the button still shows and a press does
   * nothing.
   */
  onPressPrimary?: () => void;
  /** The button's test id; its look is always the white one. */
  primaryBtnVariant?: string;
  /** Further buttons, above that one. */
  children?: ReactNode;
};

/** A full-page result screen. */
export function FeedbackSplashScreen({
  backgorundImage = require('./pictures/splash.svg'),
  backgroundStyle,
  iconImage,
  customIconStyle,
  headingText,
  titleStyles,
  descriptionText,
  descriptionTextStyles,
  primaryBtnText,
  onPressPrimary,
  primaryBtnVariant = 'primary-reverse',
  children,
}: Props) {
  const { width, height } = useWindowDimensions();
  const { bottom } = useInsets();
  // In a window 400 wide this is 24 on every side; a bottom inset of 34 makes it 58 below.
  const margin = width * 0.06;
  const icon = { width: width * 0.6, height: width * 0.6 };
  // The message's top margin leaves out the padding that the column already has: at 400 by 800 it
  // is 144 - 24 = 120, so the icon starts 144 from the top of the page.
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Picture source={backgorundImage} contentFit="cover" style={[StyleSheet.absoluteFill, backgroundStyle]} />
      <ScrollView contentContainerStyle={[styles.content, { padding: margin, paddingBottom: margin + bottom }]}>
        <View style={[styles.message, { marginTop: height * 0.18 - margin }]}>
          <Picture
            source={iconImage}
            contentFit="contain"
            style={[icon, { marginBottom: height * 0.1 }, customIconStyle]}
          />
          <FontedText role="heading" text={headingText} color={COLORS.white} style={[styles.title, titleStyles]} />
          <FontedText text={descriptionText} color={COLORS.white} style={[styles.text, descriptionTextStyles]} />
        </View>
        {children}
        <OrvantaButton
          isFullWidth
          variant="primary-reverse"
          testID={primaryBtnVariant}
          text={primaryBtnText}
          onPress={() => onPressPrimary?.()}
        />
      </ScrollView>
    </View>
  );
}

/**
 * `page` has a background of its own, so the white texts don't depend on the picture having
 * loaded.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.blue2 },
  content: { flexGrow: 1, gap: 24 },
  message: { flexGrow: 1, alignItems: 'center', gap: 12 },
  title: { fontFamily: fontFamily.NotoSans.Bold, fontSize: fontSizes.h2, lineHeight: 30, textAlign: 'center' },
  text: {
    ...textStyles.large,
    letterSpacing: 0.16,
    textAlign: 'center',
  },
});
