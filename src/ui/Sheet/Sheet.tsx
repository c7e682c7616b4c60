import { Component, type ReactNode, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  type LayoutChangeEvent,
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '../../base/palette';
import { ToastPopup } from '../ToastPopup/ToastPopup';
import { usePresence } from '../usePresence';
import { Layer } from './Layer';
import { usePullDown } from './usePullDown';

type Props = {
  isVisible: boolean;
  /** What a screen reader calls the sheet. */
  label?: string;
  onPressBackdrop?: () => void;
  /** The hardware back key; the backdrop's handler unless given. */
  onBack?: () => void;
  /** Given, the sheet follows a finger that pulls it down. */
  onSwipeDown?: () => void;
  /** The sheet has slid in. */
  onShow?: () => void;
  backdropColor?: string;
  backdropOpacity?: number;
  backdropTestID?: string;
  /** Of the sheet's body, which lies at the foot of the screen and slides. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What all sheets share. It never hides itself: each way out only calls its handler. */
export function Sheet({ isVisible, onShow, ...rest }: Props) {
  const { progress, isPresent } = usePresence(isVisible, onShow);
  return isPresent && <OpenSheet {...rest} isVisible={isVisible} progress={progress} />;
}

function OpenSheet({
  isVisible,
  progress,
  label,
  onPressBackdrop,
  onBack = onPressBackdrop,
  onSwipeDown,
  backdropColor = COLORS.black,
  backdropOpacity = 0.6,
  backdropTestID,
  style,
  children,
}: Omit<Props, 'onShow'> & { progress: Animated.Value }) {
  const { height } = useWindowDimensions();
  const [wayDown] = useState(() => new Animated.Value(height));
  const { pulled, panHandlers } = usePullDown(onSwipeDown);
  const away = progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] });
  const translateY = Animated.add(Animated.multiply(away, wayDown), pulled);
  const measure = ({ nativeEvent }: LayoutChangeEvent) => wayDown.setValue(height - nativeEvent.layout.y);

  return (
    <Layer label={label} onBack={() => isVisible && onBack?.()}>
      {isVisible && (
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: backdropColor, opacity: Animated.multiply(progress, backdropOpacity) },
          ]}
        />
      )}
      <KeyboardAvoidingView behavior="padding" style={styles.room}>
        <Pressable
          accessible={false}
          focusable={false}
          testID={backdropTestID}
          onPress={onPressBackdrop}
          style={StyleSheet.absoluteFill}
        />
        <Animated.View
          {...panHandlers}
          pointerEvents={isVisible ? 'auto' : 'none'}
          onLayout={measure}
          style={[styles.body, style, { transform: [{ translateY }] }]}
        >
          <Held isHeld={!isVisible}>{children}</Held>
        </Animated.View>
      </KeyboardAvoidingView>
      {isVisible && <ToastPopup />}
    </Layer>
  );
}

/** Callers often clear what a sheet shows when they hide it: it slides out as it was. */
class Held extends Component<{ isHeld: boolean; children: ReactNode }> {
  shouldComponentUpdate(next: { isHeld: boolean }) {
    return !next.isHeld;
  }
  render() {
    return this.props.children;
  }
}

const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-end' },
  body: { flexShrink: 1 },
});
