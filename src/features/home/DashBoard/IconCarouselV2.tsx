/*
 * Draws small service pictures in a wrapping row, without titles or presses.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ShortcutIcon } from '@/features/shared/EntryRules/membershipIcons';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import { Picture } from '@/ui/photos/Picture';

/**
 * `image` is looked up in dashboardIcons and `title` serves as the React key, so titles must
 * differ within one list.
 */
type Props = { data?: ShortcutIcon[]; style?: StyleProp<ViewStyle> };

/** A row of service icons only. */
export const IconCarouselV2 = ({ data = [], style }: Props) => (
  <View style={[styles.row, style]}>
    {data.map(({ title, image }) => (
      <Picture key={title} source={dashboardIcons[image]} contentFit="contain" style={styles.picture} />
    ))}
  </View>
);

/**
 * `style` from the caller comes after `row` and can override it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  picture: { width: 36, height: 36 },
});
