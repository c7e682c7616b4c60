import { StyleSheet, View } from 'react-native';
import { Shortcut } from '@/features/shared/Shortcuts/Shortcut';
import type { QuickLinkItem } from '../quickLinks';

type Props = { data: QuickLinkItem[]; onClickIcon: (item: QuickLinkItem) => void };

export const ShortcutsTop = ({ data, onClickIcon }: Props) => (
  <View style={styles.row}>
    {data.map((item) => (
      <Shortcut
        key={item.id}
        source={item.image}
        title={item.title}
        onPress={() => onClickIcon(item)}
        style={{ width: '25%' }}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
