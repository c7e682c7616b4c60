import type { Animated } from 'react-native';
import { type StepHeaderProps, useStepHeader } from '../TallHeader/stepHeader';
import { CollapsingHeader, type CollapsingHeaderProps } from './CollapsingHeader';

export type CollapsingStepHeaderProps = StepHeaderProps & {
  /** The page's vertical scroll offset. */
  scrolling: Animated.Value;
  /** The header cuts its title itself when it collapses; taken for the pages that pass it. */
  numberOfLines?: number;
  /** Told how many lines the title takes. */
  onloadedComponent?: (lines: number) => void;
  /** Told the open header's height, which the page keeps free above its content. */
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
