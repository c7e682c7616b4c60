import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { useInsets } from '@/ui/pages/useInsets';

/** A scrolling document with a fixed back button below it. */
export function LegalPage({ children, hasBack = true }: { children: ReactNode; hasBack?: boolean }) {
  const { translate } = useLocalization();
  const { bottom } = useInsets();
  return (
    <View style={styles.page}>
      <ScrollView style={styles.page}>{children}</ScrollView>
      {hasBack && (
        <View style={[styles.foot, { paddingBottom: bottom }]}>
          <OrvantaButton isFullWidth text={translate('termsandcondition', 'label_back')} onPress={goBack} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, foot: { margin: 16 } });
