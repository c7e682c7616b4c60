import { useState } from 'react';
import { useWindowDimensions, View, type ViewProps } from 'react-native';
import { type ConnectivityProps, ConnectivitySheet } from '../HeaderSheets/ConnectivitySheet';
import { ExitSheet } from '../HeaderSheets/ExitSheet';
import { type StepHeaderProps, stepShare, useRoom } from '../TallHeader/stepHeader';
import { TallHeader } from '../TallHeader/TallHeader';

type Props = ViewProps &
  StepHeaderProps &
  ConnectivityProps & {
    /** The close button also asks whether to exit. */
    defaultExit?: boolean;
    continueHandler?: () => void;
    exitHandler?: () => void;
  };

/** The step header that does not move with the page. */
export function CustomHeader({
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
  defaultExit = false,
  continueHandler,
  exitHandler,
  isNetworkIssue,
  onRetryPress,
  onCloseInternetPress,
  ...rest
}: Props) {
  const { width } = useWindowDimensions();
  const [isAsking, setIsAsking] = useState(false);
  const room = useRoom(headerType);
  const size = width * 0.06;
  return (
    <View {...rest}>
      <TallHeader
        buttons={{
          showBackButton: showBackBtn,
          onPressBack: backHandler,
          showCloseButton: showCloseBtn,
          onPressClose: () => {
            if (defaultExit) setIsAsking(true);
            closeHandler?.();
          },
          closeID: isProgressBar ? 'close-btn' : 'cross-btn',
        }}
        room={room}
        caption={isProgressBar ? `${initial} / ${final}` : undefined}
        title={defaultNav ? title : subTitle}
        titleStyle={defaultNav ? smallTitle : { fontSize: size, lineHeight: size * 1.2 }}
        progress={isProgressBar ? { percentage: stepShare(initial, final), height: 13 } : undefined}
      />
      <ExitSheet
        isVisible={isAsking}
        hide={() => setIsAsking(false)}
        continueHandler={continueHandler}
        exitHandler={exitHandler}
      />
      <ConnectivitySheet
        isNetworkIssue={isNetworkIssue}
        onRetryPress={onRetryPress}
        onCloseInternetPress={onCloseInternetPress}
      />
    </View>
  );
}

const smallTitle = { fontSize: 14, lineHeight: 19, textAlign: 'center' } as const;
