/*
 * Offers two cards: one opens LeadUpgradeMembership, the other opens LeadGenForm for a Premium
 * membership. On focus the screen stores its route name as the exit route in the shared lead
 * state, where LeadGenFeedBack reads it to know where closing should lead. The source and
 * discountId parameters pass through to the form unchanged, and source also decides what the close
 * button does here.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useFocusEffect } from '@react-navigation/native';
import Headset from 'lucide-react-native/icons/headset';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import { useEffectEvent } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { useOpener } from '@/state/hooks/useOpener';
import { useLeadGen } from '@/state/LeadGenProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, returnTo } from '@/state/navigation';
import { cardSurface } from '@/ui/cards/cardStyle';
import { CustomHeader } from '@/ui/headers/CustomHeader';
import { BottomInset } from '@/ui/pages/BottomInset';
import { FontedText } from '@/ui/text/FontedText';
import type { LeadGenFormParams } from './leadEnquiry';

type Props = StaticScreenProps<LeadGenFormParams | undefined>;

/** The two ways to a higher tier: with a policy that the user holds, or with a new one. */
export default function GetMoreOutOfVitalis({ route }: Props): React.JSX.Element {
  // The screen may be opened without parameters; both values are then undefined.
  const { source, discountId } = route.params ?? {};
  const { translate } = useLocalization();
  const { setExitNav } = useLeadGen();
  // Handed to the form, where a set value changes where quitting leads.
  const previousRoutes = useOpener('GetMore');
  // Runs on focus and not just on mount, so coming back from a later screen stores this route
  // again.
  useFocusEffect(useEffectEvent(() => setExitNav('GetMore')));

  // Built during render because the texts depend on the language and the second handler on the
  // parameters. The translated titles are the React keys, so the two must differ in each language.
  const cards = [
    {
      title: translate('leadgenform', 'upgrade_card_title_1'),
      text: translate('leadgenform', 'upgrade_card_description_1'),
      icon: ShieldCheck,
      // Nothing is passed along, so source and discountId go no further on this path.
      onPress: () => open('LeadUpgradeMembership'),
    },
    {
      title: translate('leadgenform', 'upgrade_card_title_2'),
      text: translate('leadgenform', 'upgrade_card_description_2'),
      icon: Headset,
      // When previousRoutes is set and no nav is given, quitting the form leads to the dashboard
      // and not back to these cards.
      onPress: () => open('LeadGenForm', { membership: 'Premium', previousRoutes, discountId, source }),
    },
  ];
  // Closing goes one step back when source is WhatsNew; with another source or none it returns to
  // the dashboard.
  return (
    <View style={styles.page}>
      <CustomHeader
        defaultNav={false}
        subTitle={translate('leadgenform', 'upgrade_title')}
        headerType="medium"
        isProgressBar={false}
        showCloseBtn
        closeHandler={() => (source === 'WhatsNew' ? goBack() : returnTo('dashboard'))}
      />
      <ScrollView contentContainerStyle={styles.cards}>
        {cards.map(({ title, text, icon: Icon, onPress }) => (
          <Pressable
            key={title}
            role="button"
            onPress={onPress}
            style={({ pressed }) => [styles.card, pressed && { backgroundColor: COLORS.selected }]}
          >
            <View style={styles.heading}>
              <FontedText text={title} style={styles.title} />
              <Icon size={32} color={COLORS.blue2} />
            </View>
            <FontedText text={text} style={styles.text} />
          </Pressable>
        ))}
        <BottomInset />
      </ScrollView>
    </View>
  );
}

/**
 * The title takes the width that the icon leaves, so a long one wraps and does not push the icon
 * out. Shared styles are spread first so that the values after them win.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  cards: { padding: 16, gap: 16 },
  card: { ...cardSurface, padding: 16, gap: 8 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...fontStyles.h3, flex: 1 },
  text: textStyles.regular,
});
