/*
 * Shows the terms checkbox three times: once controlled by local state so that it can be ticked,
 * once with an error message and once disabled.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { TermsAndCondition } from '@/features/engagement/Legal/TermsAndCondition';

export default function Legal() {
  const [isChecked, setIsChecked] = useState(false);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TermsAndCondition isChecked={isChecked} onCheck={setIsChecked} />
      <TermsAndCondition isError errorMessage="Please accept the terms." />
      <TermsAndCondition isDisabled />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 24, gap: 16 } });
