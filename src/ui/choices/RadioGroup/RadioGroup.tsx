/*
 * Shares one selection among options at any depth below the group. The group puts its value, error
 * flag and change handler into a context; each option reads them through useOption and sends its
 * own value back on a press. The caller must then pass the new value for the selection to move.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { FieldMessages } from '@/ui/fields/Input/FieldMessages';

type Choice<Value> = { value: Value; isError: boolean; onValueChange: (value: Value) => void };

export const RadioContext = createContext<Choice<unknown> | null>(null);

/** Used by every option, including those that a feature renders itself. */
export function useOption(value: unknown) {
  const group = useContext(RadioContext);
  return {
    isSelected: group?.value === value,
    isError: group?.isError ?? false,
    // Outside a group a press does nothing.
    select: () => group?.onValueChange(value),
  };
}

type Props<Value> = Partial<Choice<Value>> &
  Pick<ViewProps, 'aria-label' | 'testID'> & {
    /**
     * Shown only while isError is true.
     */
    errorMessage?: string;
    /** Any other text stacks the options. */
    direction?: string;
    /**
     * The group's own styles come later and win, such as the flexDirection of a row.
     */
    style?: StyleProp<ViewStyle>;
    children?: ReactNode;
  };

/** Controlled. Values compare strictly: 1 is not "1", and objects compare by identity. */
export function RadioGroup<Value = string>({
  value,
  isError = false,
  errorMessage,
  onValueChange,
  direction = 'row',
  style,
  children,
  ...rest
}: Props<Value>) {
  // A new object on each render, so every option that reads the context renders again with the
  // group.
  const choice = { value: value ?? '', isError, onValueChange: (next: unknown) => onValueChange?.(next as Value) };
  return (
    <View style={styles.group}>
      <View {...rest} role="radiogroup" style={[style, styles.group, direction === 'row' && styles.row]}>
        <RadioContext value={choice}>{children}</RadioContext>
      </View>
      <View style={styles.message}>
        <FieldMessages errorMessage={isError ? errorMessage : undefined} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { flexGrow: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  message: { minHeight: 8, paddingTop: 4 },
});
