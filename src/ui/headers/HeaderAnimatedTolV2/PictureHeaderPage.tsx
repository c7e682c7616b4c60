import type { ReactNode, Ref } from 'react';
import type { ScrollView, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { CollapsingPage } from '../CollapsingHeader/CollapsingPage';
import { pictureTitle } from '../CollapsingHeader/pictureTitle';
import { headerImages } from '../HeaderPicture/headerImages';
import { stepShare } from '../TallHeader/stepHeader';

export type PictureHeaderPageProps = {
  title?: string;
  /** "stepper" shows the counter and the bar; "small" is collapsed from the start, and its content does not scroll. */
  headerType?: 'stepper' | 'no-stepper' | 'small';
  initialStep?: number;
  finalStep?: number;
  /** Replaces the step counter. */
  stepperText?: string;
  showBackBtn?: boolean;
  onPressBack?: () => void;
  showCloseBtn?: boolean;
  onPressClose?: () => void;
  /** Both are ignored: the header type decides. Accepted because pages pass them. */
  isAnimatedHeader?: boolean;
  showProgressBar?: boolean;
  progressBarBG?: string;
  progressBarGradient?: readonly [string, string];
  /** The maximum number of lines for the open header's title. */
  initialNumOfLines?: number;
  /** Children that stay under the collapsed header. */
  stickyHeaderIndices?: number[];
  scrollRef?: Ref<ScrollView>;
  /** A virtualised list instead of the children; it takes the given props. */
  renderList?: (scrolling: ScrollViewProps) => ReactNode;
  childrenContainerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

type Props = PictureHeaderPageProps & { isLight?: boolean; isOpen?: boolean };

const looks = {
  dark: { color: COLORS.white, picture: headerImages.bg, statusBar: 'light-content' },
  light: { color: COLORS.black, picture: headerImages.appBackgroundWhite, statusBar: 'dark-content' },
} as const;

/** The page of the second and the third edition of the image header. */
export function PictureHeaderPage({
  title = 'Header Title',
  headerType = 'stepper',
  initialStep = 1,
  finalStep = 6,
  stepperText,
  showBackBtn = false,
  onPressBack,
  showCloseBtn = false,
  onPressClose,
  isAnimatedHeader: _isAnimatedHeader,
  showProgressBar: _showProgressBar,
  progressBarBG = COLORS.white,
  progressBarGradient,
  initialNumOfLines = 5,
  isLight = false,
  isOpen = false,
  ...page
}: Props) {
  const { statusBar, ...look } = looks[isLight ? 'light' : 'dark'];
  const isStepper = headerType === 'stepper';
  return (
    <CollapsingPage
      {...page}
      mode={headerType === 'small' ? 'fixed' : isOpen ? 'open' : 'collapsing'}
      statusBar={statusBar}
      header={{
        ...look,
        ...pictureTitle,
        title,
        titleStyle: { fontFamily: fontFamily.NotoSans.Bold },
        maxLines: initialNumOfLines,
        buttons: {
          showBackButton: showBackBtn,
          onPressBack,
          showCloseButton: showCloseBtn,
          onPressClose,
        },
        counter: isStepper ? stepperText || `${initialStep} / ${finalStep}` : undefined,
        progress: isStepper
          ? { percentage: stepShare(initialStep, finalStep), track: progressBarBG, gradient: progressBarGradient }
          : undefined,
      }}
    />
  );
}
