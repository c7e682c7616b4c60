import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../base/palette';
import { determineEffectiveMembershipType, type UserProfile } from '../../../base/profile';
import { allowCollection } from '../../../platform/analytics';
import { closeApp, onHardwareBack } from '../../../platform/app';
import { keyValueStore } from '../../../platform/keyValueStore';
import { useAuth } from '../../../state/AuthProvider';
import { useLeadGen } from '../../../state/LeadGenProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { open } from '../../../state/navigation';
import { CarouselPlaceholder } from '../../../ui/CardCarousel/CarouselPlaceholder';
import { SectionHeader } from '../../../ui/CardCarousel/SectionHeader';
import { Skeleton } from '../../../ui/Skeleton/Skeleton';
import { HeaderHomeTol } from './HeaderHomeTol';
import { HomeSheets } from './HomeSheets';
import { IconCarousel } from './IconCarousel';
import { MyHealth } from './MyHealth';
import { membershipIcons } from './membershipIcons';
import { CARD_HEIGHT, NotificationBanner } from './NotificationBanner';
import { requestPushNotificationPermission } from './pushOptIn';
import { slots } from './slots';
import { UpgradePremiumMembershipWidgetV2 } from './UpgradePremiumMembershipWidgetV2';
import { upgradeIcons } from './upgradeIcons';
import { useHomeData } from './useHomeData';
import { withWaterCard } from './withWaterCard';

const tiersInBangla: Record<string, string> = { basic: 'মৌলিক', standard: 'স্ট্যান্ডার্ড', premium: 'প্রিমিয়াম' };

type Props = { route: RouteProp<Record<string, object | undefined>> };

/** All that concerns the signed-in user, on one page. */
export default function HomeDashBoard({ route }: Props): React.JSX.Element {
  const { profile } = useAuth();
  const { language, translate } = useLocalization();
  const isFocused = useIsFocused();
  const { data, onPull } = useHomeData(profile);
  const { data: unread = 0 } = slots.useUnreadNotifications(profile?.uuid);
  useHomeDuties(profile, isFocused);

  const { MyPolicyNewCard, RamadanWidget } = slots;
  const tier = determineEffectiveMembershipType(profile);
  const health = withWaterCard(data.health, data.water);
  return (
    <View style={styles.page}>
      <HeaderHomeTol
        isLoggedIn={!!profile?.uuid}
        firstName={profile?.firstName}
        lastName={profile?.lastName}
        userAvatar={profile?.profilePhoto}
        memberShip={tier}
        membershipTranslation={(name) => (language === 'bd' ? tiersInBangla[name.toLowerCase()] : name)}
        isNotificationUnread={unread > 0}
        onPressProfile={() => open('Profile')}
        onPressNotification={() => open('Notifications')}
      />
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={onPull} />}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => nativeEvent.contentOffset.y <= -10 && onPull()}
        // What is in view stays there while something above it appears.
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
        contentContainerStyle={styles.blocks}
      >
        {MyPolicyNewCard && profile?.policyNumber && data.policies?.length ? (
          <MyPolicyNewCard policyData={data.policies} />
        ) : null}
        <View>
          <SectionHeader
            title={translate('dashboard', 'my_services')}
            link="words"
            onPressNext={() => open('Vitalis')}
          />
          {tier ? (
            <IconCarousel
              data={membershipIcons[`kestrel${tier}`]}
              len={4}
              hasDailyHealthAssessment={data.icons?.dailyAssessmentCompleted}
            />
          ) : (
            <CarouselPlaceholder cardHeight={95} />
          )}
        </View>
        {tier?.toLowerCase() !== 'premium' &&
          (tier ? (
            <UpgradePremiumMembershipWidgetV2 data={upgradeIcons.Standard} />
          ) : (
            <Skeleton style={styles.upgrade} />
          ))}
        {data.cards ? <NotificationBanner data={data.cards} /> : <CarouselPlaceholder cardHeight={CARD_HEIGHT} />}
        {RamadanWidget && <RamadanWidget hasRamadanCard={!!data.icons?.isRamadanCardShow} />}
        {data.health ? (
          <MyHealth
            data={health}
            members={data.members ?? []}
            clickHandler={() => open('MyHealth', { data: health })}
          />
        ) : (
          <CarouselPlaceholder title={translate('dashboard', 'my_health')} cardHeight={130} />
        )}
      </ScrollView>
      <HomeSheets isInFront={isFocused && route.name === 'Home'} />
    </View>
  );
}

/** What the home tab does unseen for the rest of the app. */
function useHomeDuties(profile: UserProfile | null | undefined, isFocused: boolean) {
  const { setExitNav } = useLeadGen();
  const policyOwner = useRef<string>(undefined);

  /** The policy screens work on this one. They may be open over this page with another: then it stays. */
  const selectPolicy = useEffectEvent(({ uuid, policyNumber }: UserProfile) => {
    if (policyOwner.current === uuid && !isFocused) return;
    policyOwner.current = uuid;
    keyValueStore.set('@policyData', JSON.stringify({ policyNumber })).catch(() => {});
  });
  useEffect(() => {
    if (!profile?.uuid) return;
    selectPolicy(profile);
    requestPushNotificationPermission(profile.uuid);
  }, [profile]);

  const leave = useEffectEvent(() => {
    if (isFocused) closeApp();
    return isFocused;
  });
  useEffect(() => {
    allowCollection().catch(() => {});
    return onHardwareBack(() => leave());
  }, []);

  // Other pages change it while this one is covered.
  useEffect(() => setExitNav('dashboard'), [isFocused]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  blocks: { paddingTop: 8, paddingBottom: 24, gap: 16 },
  upgrade: { height: 110, marginHorizontal: 16, borderRadius: 12 },
});
