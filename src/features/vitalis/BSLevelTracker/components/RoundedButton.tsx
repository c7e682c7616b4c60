import { StyleSheet } from 'react-native';
import { OutlineButton } from '@/ui/buttons/OutlineButton';

type Props = { option: string; selected: boolean; onPress: () => void };

/** Switches the chart to one view. The buttons share their row equally. */
export const RoundedButton = ({ option, selected, onPress }: Props) => (
  <OutlineButton title={option} isSelected={selected} onPress={onPress} customStyle={styles.pill} />
);

const styles = StyleSheet.create({ pill: { flex: 1, minWidth: 0, marginRight: 0 } });
