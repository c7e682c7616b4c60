import { useWindowDimensions } from 'react-native';
import { useBandHeight } from '../TitleBand';

/** The props shared by the static and the collapsing step headers. */
export type StepHeaderProps = {
  /** Shows `title`, small between the icons, instead of the large `subTitle`. */
  defaultNav?: boolean;
  title?: string;
  subTitle?: string;
  initial?: number;
  final?: number;
  /** Shows the counter and the bar. */
  isProgressBar?: boolean;
  headerType?: 'small' | 'medium' | 'large';
  showBackBtn?: boolean;
  backHandler?: () => void;
  showCloseBtn?: boolean;
  closeHandler?: () => void;
};

/** The icon row's height as a share of the window's width. */
const rows = { small: 0.05, medium: 0.16, large: 0.24 };

/** The part of a page header's look that these props decide. */
export function useStepHeader({
  defaultNav = false,
  title = 'Text',
  subTitle = 'subtitle',
  initial = 1,
  final = 6,
  isProgressBar = true,
  headerType = 'small',
  showBackBtn = false,
  backHandler,
  showCloseBtn = false,
  closeHandler,
}: StepHeaderProps) {
  const { width, height } = useWindowDimensions();
  const size = width * 0.06;
  return {
    title: defaultNav ? '' : subTitle,
    titleStyle: { fontSize: size, lineHeight: size * 1.2 },
    /** What the header type adds between the icons and the texts. */
    room: Math.max(0, height * 0.03 + width * rows[headerType] - useBandHeight()),
    counter: isProgressBar ? `${initial} / ${final}` : undefined,
    progress: isProgressBar ? { percentage: stepShare(initial, final), height: 13 } : undefined,
    buttons: {
      title: defaultNav ? title : undefined,
      showBackButton: showBackBtn,
      onPressBack: backHandler,
      showCloseButton: showCloseBtn,
      onPressClose: closeHandler,
      closeID: isProgressBar ? 'close-btn' : 'cross-btn',
    },
  };
}

export const stepShare = (initial: number, final: number) => `${(initial / final) * 100}%`;
