import type { ReactNode } from 'react';
import {
  type DimensionValue,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useInsets } from '@/ui/pages/useInsets';
import { Sheet } from './Sheet/Sheet';
import { SheetHeader, type SheetHeaderProps } from './Sheet/SheetHeader';

export type ModalProps = Omit<SheetHeaderProps, 'style'> & {
  isVisible: boolean;
  /** Without one, or with "auto", the sheet follows its content, which scrolls when the screen is too small for it. */
  height?: DimensionValue;
  /** Called by the backdrop, and the hardware back button unless `onBack` takes it. */
  onPressBackdrop?: () => void;
  onBack?: () => void;
  /** Called when the sheet has slid in. */
  onShow?: () => void;
  customContainerStyle?: StyleProp<ViewStyle>;
  customHeaderContainerStyles?: StyleProp<ViewStyle>;
  children?: ReactNode;
  /** Stays in view below the content. */
  footer?: ReactNode;
};

/** The standard sheet. The caller hides it. */
export function Modal({
  isVisible,
  height = 'auto',
  onPressBackdrop,
  onBack,
  onShow,
  customContainerStyle,
  customHeaderContainerStyles,
  children,
  footer,
  ...header
}: ModalProps) {
  const window = useWindowDimensions();
  const { bottom } = useInsets();
  return (
    <Sheet
      isVisible={isVisible}
      label={header.title}
      onPressBackdrop={onPressBackdrop}
      onBack={onBack}
      onShow={onShow}
      backdropTestID="customModal-backdrop-btn"
      style={[
        styles.body,
        { maxHeight: window.height - 55, paddingBottom: bottom },
        { height: typeof height === 'number' ? height + bottom : height },
        customContainerStyle,
      ]}
    >
      <SheetHeader {...header} style={customHeaderContainerStyles} />
      {height === 'auto' ? (
        <ScrollView bounces={false} keyboardShouldPersistTaps="handled" style={styles.fitted}>
          {children}
        </ScrollView>
      ) : (
        <View style={styles.filled}>{children}</View>
      )}
      {footer}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  body: {
    minHeight: 200,
    paddingTop: 20,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: COLORS.white,
  },
  fitted: { flexGrow: 0, flexShrink: 1 },
  filled: { flex: 1 },
});
