/*
 * Lays out a full blue page: a header, a scrolling middle with a picture, texts and a row of
 * icons, and two buttons that stay in place below it. It holds no state and does no navigation of
 * its own; what a press does is up to the handlers passed in. A button without a handler still
 * shows, and pressing it does nothing.
 */
import { ScrollView, type StyleProp, StyleSheet, type TextStyle, useWindowDimensions, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { keyboardScrollable } from '@/platform/accessibility';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderInnerPageGradient } from '@/ui/headers/HeaderInnerPageGradient';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { SplashPicture } from './Splash/SplashPicture';
import { splashTexts } from './Splash/splashTexts';
import { useInsets } from './useInsets';

/**
 * The fields are spread into `Benefit` as they are. `iconTitle` is also the React key, so it must
 * be unique within the list.
 */
export type SplashIconItem = {
  icon: PictureProps['source'];
  iconTitle: string;
  /**
   * Comes after the default 40 by 40, so a size given here wins.
   */
  iconStyle?: PictureProps['style'];
  iconTitleStyle?: StyleProp<TextStyle>;
};

export type UpgradeSplashProps = {
  /**
   * Appears twice, in the header and as the heading under the picture.
   */
  title?: string;
  /**
   * When empty, its element is left out together with its top margin.
   */
  subtitle?: string;
  description?: string;
  /** What the higher tier brings. */
  iconData?: SplashIconItem[];
  splashImage?: PictureProps['source'];
  /**
   * Applied last, so it can also lift the heading's width limit of 60%.
   */
  titleStyle?: StyleProp<TextStyle>;
  primaryBtnText?: string;
  onPressPrimaryBtn?: () => void;
  secondaryBtnText?: string;
  onPressSecondaryBtn?: () => void;
  onPressClose?: () => void;
};

/**
 * The first ID goes to the primary button, the second to the secondary one. A caller's pair
 * replaces both defaults.
 */
type Props = UpgradeSplashProps & { testIDs?: readonly [string, string] };

/** Shown instead of a feature that the member's tier does not include. */
export function UpgradeMembershipSplashScreen({
  title = '',
  subtitle = '',
  description = '',
  iconData = [],
  splashImage,
  titleStyle,
  primaryBtnText = 'Upgrade Membership',
  onPressPrimaryBtn,
  secondaryBtnText = 'Go to Home',
  onPressSecondaryBtn,
  onPressClose,
  testIDs: [primaryID, secondaryID] = ['umss-pri_btn', 'umss-sec_btn'],
}: Props) {
  // Vertical gaps are shares of the window's height: at 800 points, the texts start 32 below the
  // picture and the icons 24 below the description.
  const { height } = useWindowDimensions();
  // The buttons keep clear of the system's bottom area: at a height of 800 the padding is 22.4,
  // but an inset of 34 replaces it.
  const { bottom } = useInsets();
  return (
    <View style={styles.page}>
      <HeaderInnerPageGradient title={title} showBackButton={false} onPressClose={onPressClose} />
      <ScrollView
        {...keyboardScrollable}
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1 }}
      >
        <SplashPicture source={splashImage} />
        <View style={[styles.texts, { paddingTop: height * 0.04 }]}>
          <FontedText
            role="heading"
            text={title}
            color={COLORS.white}
            style={[splashTexts.title, { maxWidth: '60%' }, titleStyle]}
          />
          {!!subtitle && <FontedText text={subtitle} color={COLORS.white} style={styles.subtitle} />}
          <FontedText text={description} color={COLORS.white} style={[splashTexts.body, styles.description]} />
          {iconData.length > 0 && (
            <View style={[styles.icons, { marginTop: height * 0.03 }]}>
              {iconData.map((item) => (
                <Benefit key={item.iconTitle} {...item} />
              ))}
            </View>
          )}
        </View>
      </ScrollView>
      <View style={[styles.buttons, { paddingTop: height * 0.02, paddingBottom: Math.max(height * 0.028, bottom) }]}>
        <OrvantaButton
          isFullWidth
          variant="primary-reverse"
          testID={primaryID}
          text={primaryBtnText}
          onPress={() => onPressPrimaryBtn?.()}
        />
        <OrvantaButton
          isFullWidth
          variant="secondary-reverse"
          testID={secondaryID}
          text={secondaryBtnText}
          onPress={() => onPressSecondaryBtn?.()}
        />
      </View>
    </View>
  );
}

/**
 * Each item grows by 0.4 of the row. Two items therefore fill about 80% and stand centered, while
 * three add up to more than 1 and share the full width equally.
 */
function Benefit({ icon, iconTitle, iconStyle, iconTitleStyle }: SplashIconItem) {
  return (
    <View style={styles.benefit}>
      <Picture source={icon} contentFit="contain" style={[{ width: 40, height: 40 }, iconStyle]} />
      <FontedText
        text={iconTitle}
        color={COLORS.white}
        style={[splashTexts.body, { lineHeight: 20 }, iconTitleStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.blue1 },
  texts: { alignItems: 'center', paddingHorizontal: 16 },
  subtitle: {
    marginTop: 14,
    fontFamily: fontFamily.NotoSans.Bold,
    fontSize: fontSizes.labels,
    lineHeight: 17,
    letterSpacing: 1.2,
    textAlign: 'center',
  },
  description: { marginTop: 14, lineHeight: 24 },
  icons: { flexDirection: 'row', justifyContent: 'center', alignSelf: 'stretch' },
  benefit: { flex: 0.4, alignItems: 'center', gap: 8, paddingHorizontal: 4 },
  buttons: { gap: 10, paddingHorizontal: 16 },
});
