import { type StaticScreenProps, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';
import { CONSTANTS } from '@/features/vitalis/FreeDoctorConsultation/constants';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useCurrentRoutes } from '@/state/CurrentRoutesProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, openByName } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { HeaderWithStepsAnimated } from '@/ui/headers/HeaderWithStepsAnimated';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { MembershipPlanCard } from './components/MembershipPlanCard';
import { MembershipPlansModal } from './MembershipPlansModal';
import { membershipModalContent } from './membershipModalContent';
import { type MembershipPlanOption, membershipPlan } from './membershipPlan';

type Props = StaticScreenProps<
  | {
      /** The initially selected membership. */
      membership?: string;
      routeName?: string;
      /** The route to open on close; `tab` holds its parameters. */
      nav?: string;
      tab?: object;
      discountId?: string | number;
    }
  | undefined
>;

/** Offers the memberships above the user's own. */
export default function MembershipPlans({ route }: Props) {
  const { membership, routeName, nav, tab, discountId } = route.params ?? {};
  const { profile } = useAuth();
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { previousRoutes } = useCurrentRoutes();
  const isFocused = useIsFocused();
  const { show: showPage, sheet: page } = useWebPage();
  const [scrolling] = useState(() => new Animated.Value(0));
  const [headerHeight, setHeaderHeight] = useState(1);
  const [selected, select] = useState<MembershipPlanOption>();
  const [details, setDetails] = useState({ isVisible: false, of: 'Premium' as MembershipPlanOption['btnTitle'] });

  const { MEMBERSHIPS, STANDARD_TITLE, PREMIMUM_TITLE } = CONSTANTS(translate);
  const isRaised = !!profile?.elevatedMembership?.elevatedMembership && routeName === 'LifeCard';
  const tier = isRaised ? MEMBERSHIPS.STANDARD : profile?.membershipType;
  const { premiumPlan, standardPlan } = membershipPlan(translate);
  const preselect = useEffectEvent(() => select(standardPlan.find(({ btnTitle }) => btnTitle === membership)));
  useEffect(() => preselect(), [isFocused, membership]);

  function next() {
    linkClick('Next');
    const wanted = tier === MEMBERSHIPS.STANDARD ? MEMBERSHIPS.PREMIUM : selected?.btnTitle;
    if (wanted) open('LeadGenForm', { membership: wanted, previousRoutes, discountId });
  }
  const learnMore = (of: MembershipPlanOption['btnTitle']) => setDetails({ isVisible: true, of });
  return (
    <View style={styles.page}>
      <HeaderWithStepsAnimated
        scrolling={scrolling}
        handleImageHeight={setHeaderHeight}
        headerType="medium"
        isProgressBar={false}
        subTitle={tier === MEMBERSHIPS.STANDARD ? PREMIMUM_TITLE : STANDARD_TITLE}
        showCloseBtn
        closeHandler={() => (nav ? openByName(nav, tab ?? {}) : open('Vitalis'))}
      />
      <Animated.ScrollView
        contentContainerStyle={[styles.cards, { paddingTop: headerHeight + 24 }]}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolling } } }], {
          useNativeDriver: nativeDriver,
        })}
      >
        {tier === MEMBERSHIPS.BASIC &&
          standardPlan.map((plan) => (
            <MembershipPlanCard
              key={plan.id}
              item={plan}
              selected={selected}
              onChange={select}
              onLearnMore={learnMore}
            />
          ))}
        {tier === MEMBERSHIPS.STANDARD && (
          <MembershipPlanCard isRadioCard={false} item={premiumPlan} onLearnMore={learnMore} />
        )}
        <OrvantaButton
          isFullWidth
          text={translate('membershipplans', 'label_next')}
          testID="MembershipPlans-next-btn"
          onPress={next}
        />
      </Animated.ScrollView>
      <MembershipPlansModal
        isVisible={details.isVisible}
        showCloseButton
        modalContent={membershipModalContent(translate)[details.of]}
        onPressClose={() => setDetails({ ...details, isVisible: false })}
        onClickBulletItem={({ url }) => showPage(url ?? undefined)}
      />
      <ModalWithWebview {...page} executeJavascript={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  cards: { paddingHorizontal: 16, paddingBottom: 24, gap: 16 },
});
