/*
 * Draws a row with a button styled as a search field and a filter button beside it. Nothing can be
 * typed here: both parts only call back, and the caller passes in the current value to display.
 */
import Search from 'lucide-react-native/icons/search';
import SlidersHorizontal from 'lucide-react-native/icons/sliders-horizontal';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily, fontSizes } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import { shortened } from '../patient';

/**
 * An empty value counts as no choice: fieldTitle then takes its place as a placeholder, in the
 * lighter colour.
 */
type Props = { value?: string; fieldTitle?: string; onSearch?: () => void; onFilter?: () => void };

/** Looks like a search field, but opens the search sheet. */
export function InputSearchFilter({ value = '', fieldTitle = 'Search hospital', onSearch, onFilter }: Props) {
  const { translate } = useLocalization();
  // The spoken label carries the full value, while the visible text goes through shortened to fit
  // the field. With the default title and the value "City Clinic" it reads "Search hospital: City
  // Clinic".
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        aria-label={value ? `${fieldTitle}: ${value}` : fieldTitle}
        onPress={onSearch}
        style={({ pressed }) => [styles.field, pressed && styles.pressed]}
      >
        <FontedText
          text={value ? shortened(value, 32, 28) : fieldTitle}
          color={value ? COLORS.darkestgray : COLORS.darkgray2}
          style={styles.text}
        />
        <Search size={24} color={COLORS.blue2} />
      </Pressable>
      <Pressable
        role="button"
        aria-label={translate('lifecarddiscount', 'filter_location_title')}
        onPress={onFilter}
        style={({ pressed }) => [styles.filter, pressed && styles.pressed]}
      >
        <SlidersHorizontal size={24} color={COLORS.blue2} />
      </Pressable>
    </View>
  );
}

/**
 * The text takes all the width that the icon leaves, which keeps the icon at the right edge for
 * short and long values alike.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  field: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    borderBottomWidth: 2,
    borderBottomColor: COLORS.blue2,
  },
  text: { flex: 1, fontFamily: fontFamily.NotoSans.Regular, fontSize: fontSizes.body, lineHeight: 22 },
  filter: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
