import { StatusBar, View } from 'react-native';
import { COLORS } from '@/base/palette';
import { fontFamily } from '@/base/theme';
import { FontedText } from '@/ui/FontedText/FontedText';
import { HeaderPicture } from '@/ui/HeaderPicture/HeaderPicture';
import { headerImages } from '@/ui/HeaderPicture/headerImages';
import { ProgressBar } from '@/ui/ProgressBar/ProgressBar';
import { percentage } from '@/ui/ProgressBar/percentage';
import { TitleBand } from '@/ui/TitleBand/TitleBand';

type Props = {
  title: string;
  currentStep?: number;
  finalStep?: number;
  onPressBack: () => void;
  onPressClose: () => void;
};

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
