import { useWindowDimensions } from 'react-native';
import { useBandHeight } from '../TitleBand/TitleBand';

/** What the static and the collapsing step headers take alike. */
export type StepHeaderProps = {
  /** Shows `title`, small and centred, instead of `subTitle`. */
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

/** What a header type adds between the icons and the texts. */
export function useRoom(headerType: keyof typeof rows) {
  const { width, height } = useWindowDimensions();
  return Math.max(0, height * 0.03 + width * rows[headerType] - useBandHeight());
}

export const stepShare = (initial: number, final: number) => `${(initial / final) * 100}%`;
