/*
 * Hands a selection and its change handler down to whatever is nested in the group, through a
 * context. The group stores nothing: the caller holds `value` and must pass the new one back.
 */
import { createContext, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

type Choice = { value: string; isError: boolean; onValueChange: (value: string) => void };

/** The group's selection, for its children; empty outside a group. */
export const CardContext = createContext<Choice | null>(null);

type Props = Partial<Choice> & { direction?: 'row' | 'column'; children?: ReactNode };

/**
 * Lets children call `onValueChange` without a check when the caller gives none.
 */
const ignore = () => {};

export const CardGroup = ({
  value = '',
  isError = false,
  onValueChange = ignore,
  direction = 'row',
  children,
}: Props) => (
  <CardContext value={{ value, isError, onValueChange }}>
    <View role="checkbox" style={[styles.group, direction === 'row' && styles.row]}>
      {children}
    </View>
  </CardContext>
);

const styles = StyleSheet.create({
  group: { flex: 1 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
});
