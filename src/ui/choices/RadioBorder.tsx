/*
 * Draws a radio option whose label fills the rest of the row and carries the dividing line. It
 * keeps no selection of its own: useOption reads it from the nearest group and sends presses back
 * there.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { ChoiceLabel } from './RadioGroup/ChoiceLabel';
import { useOption } from './RadioGroup/RadioGroup';
import { Ring } from './RadioGroup/Ring';

type Props = { value?: unknown; label?: ReactNode; testID?: string };

/** An option of a list, with a rule under its label. */
export function RadioBorder({ value = '', label, testID }: Props) {
  const { isSelected, isError, select } = useOption(value);
  return (
    <Pressable role="radio" aria-checked={isSelected} testID={testID} onPress={select} style={styles.row}>
      {({ pressed }) => (
        <>
          <Ring isSelected={isSelected} isPressed={pressed} isError={isError} />
          <ChoiceLabel style={styles.label}>{label}</ChoiceLabel>
        </>
      )}
    </Pressable>
  );
}

/**
 * The row pads only its top, because the label holds the lower 10 points and the line has to end
 * up beneath them.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', paddingTop: 10 },
  label: { flex: 1, marginLeft: 20, paddingBottom: 10, borderBottomWidth: 1, borderBottomColor: COLORS.gray },
});
