import { StatusBar, StyleSheet, View } from 'react-native';
import { fontStyles } from '../../base/theme';
import { useLocalization } from '../../state/LocalizationProvider';
import { FontedText } from '../../ui/FontedText/FontedText';
import { ListState } from '../../ui/ListState/ListState';
import { useInsets } from '../../ui/useInsets';

const labels = { Home: 'home', Vitalis: 'vitalis', 'My Insurance': 'my_insurance', Support: 'support' } as const;

/** A tab that has nothing to show yet. */
export function EmptyTab({ route }: { route: { name: keyof typeof labels } }) {
  const { translate } = useLocalization();
  const { top } = useInsets();
  return (
    <View style={[styles.page, { paddingTop: top + 16 }]}>
      <StatusBar barStyle="dark-content" translucent backgroundColor="transparent" />
      <FontedText role="heading" text={translate('dashboard', labels[route.name])} style={fontStyles.h2} />
      <ListState />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, paddingHorizontal: 16 } });
