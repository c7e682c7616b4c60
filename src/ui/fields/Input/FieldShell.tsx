import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { FieldMessages } from './FieldMessages';

const RAISED_SIZE = 12 / 16;

export const fieldText: TextStyle = {
  fontFamily: fontFamily.NotoSans.Regular,
  fontSize: 16,
  color: COLORS.darkestgray,
};

/** Hides the browser's focus ring; the field has its own focus style. */
export const noOutline = { outlineStyle: 'solid', outlineWidth: 0 } as const;

/** A field's inner dimensions, which grow with the font scale. The label takes the space above the text. */
export function useFieldMeasures() {
  const scale = Math.max(1, useWindowDimensions().fontScale);
  return { scale, labelRoom: 22 * scale, height: 62 * scale, resting: 30 * scale, raised: 3 * scale };
}

export type FieldState = {
  label?: string;
  isError?: boolean;
  errorMessage?: string;
  description?: string;
  isDisabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

type Props = FieldState & {
  /** The label floats above the input instead of resting inside it. */
  isRaised: boolean;
  isFocused?: boolean;
  /** The field has something at its right end, which a resting label must not overlap. */
  hasIcon?: boolean;
  /** Overrides the box's background and underline. */
  boxStyle?: StyleProp<ViewStyle>;
  messagesId?: string;
  errorTestID?: string;
  /** The input and its icons, in a row that fills the box. */
  children: ReactNode;
};

/** The box, floating label and messages that all fields share. The input inside carries the accessibility label. */
export function FieldShell({
  label = 'Label',
  isError = false,
  errorMessage,
  description,
  isDisabled = false,
  style,
  isRaised,
  isFocused = false,
  hasIcon = false,
  boxStyle,
  messagesId,
  errorTestID,
  children,
}: Props) {
  const { resting, raised } = useFieldMeasures();
  const height = useRaise(isRaised);
  const transform = [
    { translateY: height.interpolate({ inputRange: [0, 1], outputRange: [resting, raised] }) },
    { scale: height.interpolate({ inputRange: [0, 1], outputRange: [1, RAISED_SIZE] }) },
  ];
  return (
    <View style={style}>
      <View
        style={[
          styles.box,
          isFocused && styles.focused,
          isError && styles.error,
          isDisabled && styles.disabled,
          boxStyle,
        ]}
      >
        <Animated.View
          aria-hidden
          pointerEvents="none"
          style={[styles.label, hasIcon && !isRaised && styles.besideIcon, { transform }]}
        >
          <FontedText
            text={label}
            numberOfLines={1}
            color={COLORS.darkgray}
            // A raised label is smaller, so more of it fits.
            style={[styles.labelText, { width: isRaised ? `${100 / RAISED_SIZE}%` : '100%' }]}
          />
        </Animated.View>
        {children}
      </View>
      <FieldMessages
        id={messagesId}
        errorMessage={isError ? errorMessage : undefined}
        {...{ errorTestID, description }}
      />
    </View>
  );
}

function useRaise(isRaised: boolean) {
  const [height] = useState(() => new Animated.Value(isRaised ? 1 : 0));
  const isFirst = useRef(true);
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return;
    }
    Animated.timing(height, {
      toValue: isRaised ? 1 : 0,
      duration: 150,
      easing: Easing.out(Easing.poly(4)),
      useNativeDriver: nativeDriver,
    }).start();
  }, [height, isRaised]);
  return height;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    overflow: 'hidden',
    backgroundColor: COLORS.white,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderBottomWidth: 2,
    borderBottomColor: COLORS.blue2,
  },
  focused: { backgroundColor: COLORS.selected },
  error: { borderBottomColor: COLORS.red },
  disabled: { backgroundColor: COLORS.lightgray, borderBottomColor: COLORS.darkgray },
  label: { position: 'absolute', top: 0, left: 12, right: 12, transformOrigin: 'left top' },
  besideIcon: { right: 52 },
  labelText: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24 },
});
