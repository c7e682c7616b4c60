import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PageFoot } from './PageFoot';

type Props = {
  /** The fields, and what explains them. */
  children: ReactNode;
  /** The buttons at the bottom of the page, above the keyboard. */
  foot: ReactNode;
};

/** A form step with text fields. */
export function FormStep({ children, foot }: Props) {
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {children}
      </ScrollView>
      <PageFoot above={8}>{foot}</PageFoot>
    </>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 12, paddingHorizontal: 16, paddingVertical: 24 },
});
