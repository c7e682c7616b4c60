/*
 * Shows one hospital as a radio row, with a link to its discount in the bottom right corner. The
 * row holds no state: the caller decides through isSelected whether it is ticked, and a tap only
 * reports back through onPressHandler. The link has its own callback, so viewing a discount leaves
 * the selection alone.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontSizes } from '@/base/theme/theme';
import type { Hospital } from '@/services/requests/lifeCard';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Ring } from '@/ui/choices/RadioGroup/Ring';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  item: Hospital;
  isSelected?: boolean;
  onPressHandler?: () => void;
  onClickViewDiscount?: () => void;
};

export function HospitalListItem({ item, isSelected = false, onPressHandler, onClickViewDiscount }: Props) {
  const { translate } = useLocalization();
  // The visible link text is the same in every row, so its spoken label adds the hospital name, or
  // the address when the name is empty.
  return (
    <View style={styles.item}>
      <Pressable
        role="radio"
        aria-checked={isSelected}
        onPress={onPressHandler}
        style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
      >
        <Ring isSelected={isSelected} />
        <View style={styles.texts}>
          <FontedText text={item.hospitalName} style={styles.name} />
          <FontedText text={item.address} style={styles.address} />
          <View style={styles.foot}>
            {item.isPastVisited && (
              <View style={styles.tag}>
                <FontedText text={translate('lifecarddiscount', 'past_visit_title')} style={styles.tagText} />
              </View>
            )}
          </View>
        </View>
      </Pressable>
      {/* A sibling of the radio button: screen readers cannot reach a link nested inside it. */}
      <OrvantaButton
        variant="link"
        aria-label={`${translate('lifecarddiscount', 'view_discount_button')}: ${item.hospitalName || item.address}`}
        text={translate('lifecarddiscount', 'view_discount_button')}
        onPress={onClickViewDiscount}
        style={styles.link}
      />
    </View>
  );
}

/**
 * The foot and the link belong together. The link is positioned absolutely and takes no room in
 * the layout, so the foot keeps a strip of the same 44 height free under the address, even without
 * a visit tag. Its right padding stops the tag from running under the link. Change both heights
 * together.
 */
const styles = StyleSheet.create({
  item: { borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  choice: { flexDirection: 'row', gap: 12, paddingTop: 16, paddingHorizontal: 16 },
  pressed: { backgroundColor: COLORS.selected },
  texts: { flex: 1 },
  name: textStyles.largeBold,
  address: textStyles.regular,
  foot: { minHeight: 44, justifyContent: 'center', alignItems: 'flex-start', paddingRight: '50%' },
  tag: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4, backgroundColor: COLORS.lightgray },
  tagText: { fontSize: fontSizes.labels, lineHeight: 17, color: COLORS.darkgray2 },
  link: { position: 'absolute', right: 0, bottom: 0, minHeight: 44, paddingVertical: 0, paddingHorizontal: 16 },
});
