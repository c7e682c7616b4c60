import type { ReactNode } from 'react';
import type { DimensionValue, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';
import { CollapsingPage } from './CollapsingHeader/CollapsingPage';
import { pictureTitle } from './CollapsingHeader/pictureTitle';
import { stepShare } from './TallHeader/stepHeader';

type Props = Pick<ScrollViewProps, 'keyboardShouldPersistTaps'> & {
  title?: string;
  /** Collapsed from the start; the content does not scroll. */
  shrinkHeader?: boolean;
  initial?: number;
  final?: number;
  showBackBtn?: boolean;
  backHandler?: () => void;
  showCloseBtn?: boolean;
  closeHandler?: () => void;
  /** Shows the counter and the bar. */
  isProgressBar?: boolean;
  /** Ignored: the image always fills its band. Accepted because a page passes it. */
  bgTopPosition?: DimensionValue;
  childrenContainerStyles?: StyleProp<ViewStyle>;
  /** Called with the title's line count. */
  onloadedComponent?: (lines: number) => void;
  children?: ReactNode;
};

/** The first edition of the header that holds the page's content. */
export function HeaderAnimatedTol({
  title = 'Text',
  shrinkHeader = false,
  initial = 1,
  final = 6,
  showBackBtn = false,
  backHandler,
  showCloseBtn = false,
  closeHandler,
  isProgressBar = true,
  bgTopPosition: _bgTopPosition,
  keyboardShouldPersistTaps = 'never',
  onloadedComponent,
  ...page
}: Props) {
  return (
    <CollapsingPage
      {...page}
      mode={shrinkHeader ? 'fixed' : 'collapsing'}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      header={{
        ...pictureTitle,
        title,
        buttons: {
          showBackButton: showBackBtn,
          onPressBack: backHandler,
          showCloseButton: showCloseBtn,
          onPressClose: closeHandler,
        },
        counter: isProgressBar ? `${initial} / ${final}` : undefined,
        progress: isProgressBar ? { percentage: stepShare(initial, final) } : undefined,
        onLines: onloadedComponent,
      }}
    />
  );
}
