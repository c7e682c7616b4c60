import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Sheet } from '../Sheet/Sheet';
import { PullDown } from './PullDown';

type Props = {
  isVisible: boolean;
  /** Called by the backdrop, the hardware back button or a swipe down. */
  onPressBackdrop?: () => void;
  backdropColor?: string;
  backdropOpacity?: number;
  testID?: string;
  children?: ReactNode;
};

/** A bare, centred modal: the children render their own surface. */
export const EmptyModal = ({ testID, children, ...rest }: Props) => (
  <Sheet {...rest} isBare backdropTestID={testID} style={styles.body}>
    <PullDown onPulled={rest.onPressBackdrop}>{children}</PullDown>
  </Sheet>
);

const styles = StyleSheet.create({ body: { flexGrow: 1, justifyContent: 'center' } });
