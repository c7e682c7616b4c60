import { Component, type ReactNode } from 'react';
import { KeyboardAvoidingView, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { Appear } from '@/ui/pages/Appear/Appear';
import { TouchGuard, TouchShield } from '@/ui/pages/Appear/TouchGuard';
import { usePresence } from '@/ui/pages/Appear/usePresence';
import { Layer } from './Layer';
import { useIsInFront } from './useIsInFront';

type Props = {
  /** The sheet hides while another screen covers its own, and reappears with it. */
  isVisible: boolean;
  /** The accessibility label of the sheet. */
  label?: string;
  onPressBackdrop?: () => void;
  /** Called by the hardware back button; defaults to the backdrop's handler. */
  onBack?: () => void;
  /** Called when the sheet has slid in. */
  onShow?: () => void;
  backdropColor?: string;
  backdropOpacity?: number;
  backdropTestID?: string;
  /** Applies to the sheet's body, at the bottom of the screen. */
  style?: StyleProp<ViewStyle>;
  /** The body is transparent to touches: a tap beside its children hits the backdrop. */
  isBare?: boolean;
  children: ReactNode;
};

/** The base of all sheets. It never hides itself: dismissing only calls a handler, and not while it animates. */
export function Sheet({
  isVisible: isWanted,
  label,
  onPressBackdrop,
  onBack = onPressBackdrop,
  onShow,
  backdropColor = COLORS.black,
  backdropOpacity = 0.6,
  backdropTestID,
  style,
  isBare = false,
  children,
}: Props) {
  const isInFront = useIsInFront(isWanted);
  const isVisible = isWanted && isInFront;
  const isPresent = usePresence(isVisible, onShow);
  if (!isPresent) return null;
  return (
    <Layer label={label} onBack={() => isVisible && onBack?.()}>
      {isVisible && (
        <Appear isVisible by="fade" style={StyleSheet.absoluteFill}>
          <View style={{ flex: 1, backgroundColor: backdropColor, opacity: backdropOpacity }} />
        </Appear>
      )}
      <KeyboardAvoidingView behavior="padding" style={styles.room}>
        <Pressable
          accessible={false}
          focusable={false}
          tabIndex={-1}
          testID={backdropTestID}
          onPress={isVisible ? onPressBackdrop : undefined}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
        />
        <Appear
          isVisible={isVisible}
          by="rise"
          pointerEvents={isVisible ? (isBare ? 'box-none' : 'auto') : 'none'}
          style={[styles.body, style]}
        >
          <Held isHeld={!isVisible}>{children}</Held>
        </Appear>
      </KeyboardAvoidingView>
      {isVisible && <ToastPopup isInSheet />}
      {isVisible ? <TouchGuard /> : <TouchShield />}
    </Layer>
  );
}

/** Callers often clear a sheet's content when they hide it, so the last content is kept while it slides out. */
class Held extends Component<{ isHeld: boolean; children: ReactNode }> {
  shouldComponentUpdate(next: { isHeld: boolean }) {
    return !next.isHeld;
  }
  render() {
    return this.props.children;
  }
}

const styles = StyleSheet.create({
  // A browser moves the focus here when the sheet opens, and would draw its ring around the screen.
  backdrop: { outlineStyle: 'solid', outlineWidth: 0 },
  room: { flex: 1, justifyContent: 'flex-end' },
  body: { flexShrink: 1 },
});
