/*
 * Shows one type of coverage as a block: an icon and heading, then each entry with its
 * description, amount and, where there is one, an expiry badge. The wording of amounts and
 * expiries comes from the coverage helpers, and this component only arranges it. The caller groups
 * the entries by type and decides which blocks are tinted.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import type { RiderCoverageEntry } from '@/services/requests/customerPortal';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { coverageText, expiryText, getIcon } from '../coverage';

/**
 * The type is both the visible heading and the value by which the icon is looked up. The maturity
 * date belongs to the whole block and is optional.
 */
type Props = {
  type: string;
  entries: RiderCoverageEntry[];
  maturityDate?: string;
  isTinted: boolean;
};

/** A policy's coverage entries of one type. */
export const CoverageType = ({ type, entries, maturityDate, isTinted }: Props) => (
  <View style={[styles.block, isTinted && styles.tinted]}>
    <View style={styles.row}>
      <Picture source={getIcon(type)} contentFit="contain" style={styles.icon} />
      <FontedText role="heading" text={type} style={styles.name} />
    </View>
    {entries.map((entry, index) => {
      // Worked out from the entry together with the block's maturity date. An empty result leaves
      // out the badge. The index in the key below keeps two entries with the same description
      // apart.
      const expiry = expiryText(entry, maturityDate);
      return (
        <View key={`${entry.detailedDescription} ${index}`}>
          <FontedText text={entry.detailedDescription} style={styles.text} />
          <View style={styles.row}>
            <FontedText text={coverageText(entry)} style={styles.amount} />
            {expiry && (
              <View style={styles.badge}>
                <FontedText text={expiry} color={COLORS.white} style={styles.small} />
              </View>
            )}
          </View>
        </View>
      );
    })}
  </View>
);

const { NotoSans } = fontFamily;
/**
 * The amount takes the free width of its row, which pushes the badge to the far edge.
 */
const styles = StyleSheet.create({
  block: { gap: 16, padding: 16 },
  tinted: { backgroundColor: COLORS.selected },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 36, height: 32 },
  name: { ...fontStyles.h4, flex: 1 },
  text: textStyles.regular,
  amount: { flex: 1, fontFamily: NotoSans.Bold, fontSize: 16, lineHeight: 24 },
  badge: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 6, backgroundColor: COLORS.darkgray2 },
  small: { fontFamily: NotoSans.Bold, fontSize: 12, lineHeight: 17 },
});
