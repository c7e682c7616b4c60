/*
 * Turns figures into portal rows, translating each label and placing an extra beside the amount.
 * That extra is a tooltip if the figure has an explanation, otherwise the caller's link for that
 * label, if there is one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { useLocalization } from '@/state/LocalizationProvider';
import { CustomTooltip } from '@/ui/feedback/CustomTooltip';
import { FontedText } from '@/ui/text/FontedText';
import type { Figure } from '../policyFigures';
import { PortalRow } from './PortalRow';

/** Amounts with their explanations. Each of `links` is rendered beside the amount with that label. */
export function FigureRows({
  figures,
  links = {},
}: {
  figures: Figure[];
  /**
   * Keyed by the untranslated label, so a link stays with its amount in either language. A figure
   * with an explanation doesn't show its link.
   */
  links?: Partial<Record<Figure['label'], ReactNode>>;
}) {
  const { translate } = useLocalization();
  return figures.map(({ label, amount, tip, notice }) => {
    // `tip` is a translation key and takes precedence; `notice` is shown as it is.
    const explanation = tip ? translate('customerportal', tip) : notice;
    return (
      <PortalRow
        key={label}
        label={translate('customerportal', label)}
        value={
          <View style={styles.value}>
            <FontedText text={amount} style={styles.amount} />
            {explanation ? <CustomTooltip title={explanation} /> : links[label]}
          </View>
        }
      />
    );
  });
}

/**
 * The amount may shrink, so a long one leaves room for the tooltip or link at the right edge.
 */
const styles = StyleSheet.create({
  value: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  amount: { flexShrink: 1, ...textStyles.bold },
});
