/*
 * Puts a step header and its sheets into one container and holds the state that links them. The
 * close button may raise the question, and the sheets lower it again through their hide callback.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { HeaderSheets, type HeaderSheetsProps } from './HeaderSheets/HeaderSheets';
import { type StepHeaderProps, useStepHeader } from './TallHeader/stepHeader';
import { TallHeader } from './TallHeader/TallHeader';

type Props = StepHeaderProps &
  HeaderSheetsProps & {
    style?: StyleProp<ViewStyle> /** The close button also asks whether to exit. */;
    defaultExit?: boolean;
  };

/** The step header that does not move with the page. */
export function CustomHeader({ defaultExit = false, closeHandler, ...props }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  // The caller's handler runs on every press, whether or not the question opens, so it must not be
  // taken as a confirmed exit.
  const close = () => {
    if (defaultExit) setIsAsking(true);
    closeHandler?.();
  };
  return (
    <View style={props.style}>
      <TallHeader {...useStepHeader({ ...props, closeHandler: close })} />
      <HeaderSheets {...props} isAsking={isAsking} hide={() => setIsAsking(false)} />
    </View>
  );
}
