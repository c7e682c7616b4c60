/*
 * Shows one membership as a radio card with its benefits, and a "learn more" link laid over the
 * card's lower edge. Each card has a radio group of its own, so the choice between cards lives in
 * the caller's `selected` and not in the group. A tap reports the whole item, while the link
 * reports only `btnTitle`.
 */
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { RadioCard } from '@/ui/choices/RadioCard';
import { RadioGroup } from '@/ui/choices/RadioGroup/RadioGroup';
import { FontedText } from '@/ui/text/FontedText';
import type { MembershipPlanOption } from '../membershipPlan';
import { BulletList } from './BulletList';

type Props = {
  /**
   * The card is checked when this item's id equals its own.
   */
  selected?: MembershipPlanOption;
  item: MembershipPlanOption;
  onChange?: (item: MembershipPlanOption) => void;
  onLearnMore: (btnTitle: MembershipPlanOption['btnTitle']) => void;
  /**
   * False hides the radio circle and moves the link from 44 to 20 points from the left.
   */
  isRadioCard?: boolean;
};

/** A membership and its benefits. The link is a sibling of the radio button, so that screen readers reach both. */
export const MembershipPlanCard = ({ selected, item, onChange, onLearnMore, isRadioCard = true }: Props) => (
  <View>
    <RadioGroup direction="column" value={selected?.id} onValueChange={() => onChange?.(item)}>
      <RadioCard
        value={item.id}
        showRadioCircle={isRadioCard}
        gradientStyles={styles.stripe}
        contentContainerStyle={styles.card}
        testID="MembershipPlanCard_RadioCard"
      >
        <FontedText text={item.title} style={fontStyles.h3} />
        <View style={styles.benefits}>
          <BulletList data={item.content} />
        </View>
      </RadioCard>
    </RadioGroup>
    <View style={[styles.more, isRadioCard && styles.besideRing]}>
      <OrvantaButton
        variant="link"
        text={item.btnText}
        aria-label={`${item.btnText}: ${item.title}`}
        testID="MembershipPlanCard_learnMore_btn"
        onPress={() => onLearnMore(item.btnTitle)}
      />
    </View>
  </View>
);

/**
 * The 64-point bottom padding keeps the benefits clear of the absolutely positioned link.
 */
const styles = StyleSheet.create({
  stripe: { width: 10 },
  card: { paddingBottom: 64 },
  benefits: { paddingTop: 8 },
  more: { position: 'absolute', left: 20, bottom: 20 },
  besideRing: { left: 44 },
});
