/*
 * Stacks the title band and the page's heading over a background picture, with a progress bar
 * beneath them. It keeps no state: the step numbers become a percentage, and presses go back to
 * the caller.
 */
import { StatusBar, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { ProgressBar } from '@/ui/feedback/ProgressBar/ProgressBar';
import { percentage } from '@/ui/feedback/ProgressBar/percentage';
import { HeaderPicture } from '@/ui/headers/HeaderPicture/HeaderPicture';
import { headerImages } from '@/ui/headers/HeaderPicture/headerImages';
import { TitleBand } from '@/ui/headers/TitleBand';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  title: string;
  currentStep?: number;
  finalStep?: number;
  onPressBack: () => void;
  onPressClose: () => void;
};

/**
 * The remaining props are the two press handlers, which are spread onto the title band. A prop
 * added to the type lands there too unless it is taken out here.
 */
export const ProductRecommendationHeader = ({ title, currentStep, finalStep, ...buttons }: Props) => (
  <View>
    <StatusBar barStyle="dark-content" />
    <View>
      <HeaderPicture source={headerImages.appBackgroundWhite} ground={COLORS.white} />
      <TitleBand {...buttons} color={COLORS.black} />
      <FontedText role="heading" text={title} style={heading} />
    </View>
    <ProgressBar percentage={percentage(currentStep, finalStep)} track={COLORS.lightgray} />
  </View>
);

const heading = {
  fontFamily: fontFamily.OrvantaCircular.Bold,
  fontSize: 24,
  lineHeight: 28,
  paddingHorizontal: 16,
  paddingBottom: 16,
};
