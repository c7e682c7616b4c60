import type { ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { FeedbackSplashScreen } from '../../../../ui/FeedbackSplashScreen/FeedbackSplashScreen';
import { TitleBand } from '../../../../ui/TitleBand/TitleBand';

type Props = {
  title?: string;
  description?: string;
  altDescription?: string;
  centerImg: ImageProps['source'];
  imageStyle?: ImageProps['style'];
  onPressClose: () => void;
  onPressButton: () => void;
};

/** How a request of the user was received, with two ways on. */
export function CustomFeedBackLeadGen({
  title = '',
  description = '',
  altDescription = '',
  centerImg,
  imageStyle,
  onPressClose,
  onPressButton,
}: Props) {
  const { translate } = useLocalization();
  return (
    <View style={{ flex: 1 }}>
      <FeedbackSplashScreen
        iconImage={centerImg}
        customIconStyle={imageStyle}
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

const styles = StyleSheet.create({ band: { position: 'absolute', top: 0, left: 0, right: 0 } });
