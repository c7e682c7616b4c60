/*
 * Draws one fixed text in the centre of the screen; it takes no props and loads nothing.
 */
import { StyleSheet, View } from 'react-native';
import { FontedText } from '@/ui/text/FontedText';

/** A placeholder for a future screen. */
const TasbihPage = () => (
  <View style={styles.page}>
    <FontedText text="Tasbih Page" />
  </View>
);

export default TasbihPage;

const styles = StyleSheet.create({ page: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
