import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useInsets } from './useInsets';

type Props = {
  /** The fields, and what explains them. */
  children: ReactNode;
  /** The buttons at the bottom of the page, above the keyboard. */
  foot: ReactNode;
};

/** A form step with text fields. */
export function FormStep({ children, foot }: Props) {
  const { bottom } = useInsets();
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {children}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 16 }]}>{foot}</View>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 12, paddingHorizontal: 16, paddingVertical: 24 },
  foot: { paddingHorizontal: 16, paddingTop: 8 },
});
