import type { Animated } from 'react-native';
import { type StepHeaderProps, useStepHeader } from '../TallHeader/stepHeader';
import { CollapsingHeader, type CollapsingHeaderProps } from './CollapsingHeader';

export type CollapsingStepHeaderProps = StepHeaderProps & {
  /** The page's vertical scroll offset. */
  scrolling: Animated.Value;
  /** Ignored: the header truncates its title itself. Accepted because pages pass it. */
  numberOfLines?: number;
  /** Called with the title's line count. */
  onloadedComponent?: (lines: number) => void;
  /** Called with the expanded header's height, which the page reserves above its content. */
  handleImageHeight?: (height: number) => void;
};

type Props = CollapsingStepHeaderProps & {
  look: Pick<CollapsingHeaderProps, 'titleID' | 'counterID' | 'counterFades' | 'compactLines' | 'compactScale'>;
};

/** The step header that follows the offset of a page with a scroll view of its own. */
export function CollapsingStepHeader({ scrolling, onloadedComponent, handleImageHeight, look, ...props }: Props) {
  return (
    <CollapsingHeader
      {...useStepHeader(props)}
      {...look}
      scroll={scrolling}
      onLines={onloadedComponent}
      onHeight={handleImageHeight}
    />
  );
}
