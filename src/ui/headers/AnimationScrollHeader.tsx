/*
 * Joins a header that collapses with the page's scrolling to the sheets that can open over it.
 * Pressing close sets the state held here, which the sheets read and reset through their hide
 * callback.
 */
import { useState } from 'react';
import { CollapsingStepHeader, type CollapsingStepHeaderProps } from './CollapsingHeader/CollapsingStepHeader';
import { HeaderSheets, type HeaderSheetsProps } from './HeaderSheets/HeaderSheets';

type Props = CollapsingStepHeaderProps & HeaderSheetsProps & { /** False leaves out the two sheets. */ flag?: boolean };

const look = {
  titleID: 'animationScrollHeader-title-text',
  counterID: 'animationScrollHeader-counter-text',
  compactScale: 0.75,
};

/** Its close button always asks whether to exit. */
export function AnimationScrollHeader({ flag = true, closeHandler, ...props }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  const close = () => {
    setIsAsking(true);
    closeHandler?.();
  };
  // Only an explicit false gives two lines; leaving the prop out counts as showing the counter and
  // gives one.
  const compactLines = props.isProgressBar === false ? 2 : 1; // the counter takes one
  return (
    <>
      <CollapsingStepHeader {...props} closeHandler={close} look={{ ...look, compactLines }} />
      {flag && <HeaderSheets {...props} isAsking={isAsking} hide={() => setIsAsking(false)} />}
    </>
  );
}
