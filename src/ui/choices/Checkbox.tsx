import { type ReactNode, type Ref, useId } from 'react';
import { Pressable, type PressableProps, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { canNestControls } from '@/platform/accessibility';
import { FieldMessages } from '@/ui/fields/Input/FieldMessages';
import { TickBox } from './CheckBox/TickBox';
import { ChoiceLabel } from './RadioGroup/ChoiceLabel';

type Props<Value> = Omit<PressableProps, 'children' | 'style' | 'role' | 'disabled' | 'onPress'> & {
  ref?: Ref<View>;
  value?: Value;
  /** The label, which can be pressed too. */
  children?: ReactNode;
  /** The label holds a link. */
  hasLink?: boolean;
  isChecked?: boolean;
  isDisabled?: boolean;
  isError?: boolean;
  errorMessage?: string;
  /** Receives the new state; the caller passes it back as `isChecked`. */
  onCheck?: (isChecked: boolean) => void;
  /** Receives `value` when the box is ticked and null when it is cleared. */
  onCheckWithValue?: (value: Value | null | undefined) => void;
};

export function Checkbox<Value>({
  value,
  children,
  hasLink = false,
  isChecked = false,
  isDisabled = false,
  isError = false,
  errorMessage,
  onCheck,
  onCheckWithValue,
  ...rest
}: Props<Value>) {
  function toggle() {
    onCheck?.(!isChecked);
    onCheckWithValue?.(isChecked ? null : value);
  }
  const rowId = useId();
  const control = {
    ...rest,
    role: 'checkbox',
    'aria-checked': isChecked,
    disabled: isDisabled,
    onPress: toggle,
  } as const;
  const box = (pressed: boolean) => (
    <TickBox
      isTicked={isChecked}
      style={[pressed && styles.pressed, isDisabled && styles.disabled, isError && styles.error]}
    />
  );
  const label = <ChoiceLabel>{children}</ChoiceLabel>;
  return (
    <View>
      {hasLink && !canNestControls ? (
        // Only the box is the check box, so the link is its sibling. A click on the label still toggles it.
        <Pressable id={rowId} tabIndex={-1} disabled={isDisabled} onPress={toggle} style={styles.row}>
          <Pressable aria-labelledby={rowId} {...control}>
            {({ pressed }) => box(pressed)}
          </Pressable>
          {label}
        </Pressable>
      ) : (
        <Pressable {...control} style={styles.row}>
          {({ pressed }) => (
            <>
              {box(pressed)}
              {label}
            </>
          )}
        </Pressable>
      )}
      <FieldMessages errorMessage={isError ? errorMessage : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'flex-start', minWidth: 44, paddingVertical: 9 },
  pressed: { borderColor: COLORS.blue2, borderWidth: 3 },
  disabled: { borderColor: COLORS.mediumgray, backgroundColor: COLORS.gray },
  error: { borderColor: COLORS.red },
});
