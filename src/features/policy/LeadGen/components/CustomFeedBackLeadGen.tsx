/*
 * Fills the screen with a feedback page and lays a title band with a close button over its top. It
 * does no navigation itself: both buttons call back to the caller, which decides where to go.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { TitleBand } from '@/ui/headers/TitleBand';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';
import type { PictureProps } from '@/ui/photos/Picture';

type Props = {
  title?: string;
  description?: string;
  altDescription?: string;
  centerImg: PictureProps['source'];
  onPressClose: () => void;
  onPressButton: () => void;
};

/** The result of the user's request, with two buttons to continue. */
export function CustomFeedBackLeadGen({
  title = '',
  description = '',
  altDescription = '',
  centerImg,
  onPressClose,
  onPressButton,
}: Props) {
  const { translate } = useLocalization();
  // Read on render, so the picture follows a rotation. A window of 400 by 800 gives a picture of
  // 320 by 220 with 48 below it.
  const { width, height } = useWindowDimensions();
  // Empty texts are dropped before joining, so a missing altDescription leaves no blank lines
  // behind.
  return (
    <View style={{ flex: 1 }}>
      <FeedbackSplashScreen
        iconImage={centerImg}
        customIconStyle={{ width: width * 0.8, height: width * 0.55, marginBottom: height * 0.06 }}
        headingText={title}
        descriptionText={[description, altDescription].filter(Boolean).join('\n\n')}
        primaryBtnText={translate('leadgenform', 'go_to_home_button')}
        onPressPrimary={onPressButton}
      />
      <View pointerEvents="box-none" style={styles.band}>
        <TitleBand showBackButton={false} onPressClose={onPressClose} />
      </View>
    </View>
  );
}

/**
 * The band floats over the page, and box-none lets touches beside its contents reach what lies
 * below.
 */
const styles = StyleSheet.create({ band: { position: 'absolute', top: 0, left: 0, right: 0 } });
