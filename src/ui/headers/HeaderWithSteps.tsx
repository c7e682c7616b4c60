/*
 * Shows a step counter, a title and a progress bar by configuring TallHeader.
 */
import { StatusBar, type StyleProp, View, type ViewStyle } from 'react-native';
import { percentage } from '@/ui/feedback/ProgressBar/percentage';
import { TallHeader } from './TallHeader/TallHeader';

type Props = {
  title?: string;
  currentStep?: number;
  finalStep?: number;
  /** The maximum number of lines for the title. */
  titleLine?: number;
  showProgressBar?: boolean;
  showBackButton?: boolean;
  onPressBack?: () => void;
  showCloseButton?: boolean;
  onPressClose?: () => void;
  customIconStyles?: StyleProp<ViewStyle>;
};

/**
 * Indexed by the measured line count, with the last entry serving longer titles: two lines give
 * 197.5, three or more give 223. The third entry needs a `titleLine` above its default of 2, which
 * caps the title.
 */
const heights = [172, 197.5, 223];

export function HeaderWithSteps({
  title = 'Insert Title',
  currentStep = 1,
  finalStep = 4,
  titleLine = 2,
  showProgressBar = true,
  customIconStyles,
  ...buttons
}: Props) {
  // The counter stays when the progress bar is turned off.
  return (
    <View>
      <StatusBar barStyle="light-content" />
      <TallHeader
        buttons={{ ...buttons, backIconStyle: customIconStyles, closeIconStyle: customIconStyles }}
        counter={`${currentStep} / ${finalStep}`}
        title={title}
        titleLine={titleLine}
        heights={heights}
        progress={showProgressBar ? { percentage: percentage(currentStep, finalStep) } : undefined}
      />
    </View>
  );
}
