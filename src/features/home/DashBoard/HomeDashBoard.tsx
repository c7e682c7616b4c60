import { type RouteProp, useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { determineEffectiveMembershipType, type UserProfile } from '@/base/profile';
import { COLORS } from '@/base/theme/palette';
import { config } from '@/config';
import { useUnreadNotifications } from '@/features/engagement/Notifications/queries';
import { RamadanWidget } from '@/features/engagement/Ramadan/RamadanWidget';
import { MyOffers } from '@/features/home/Offers/MyOffers';
import { OfferBanner } from '@/features/home/Offers/OfferBanner';
import { MyPolicyNewCard } from '@/features/policy/CustomerPortal/MyPolicyNewCard';
import { PREMIUM } from '@/features/shared/EntryRules/constants';
import { membershipIcons } from '@/features/shared/EntryRules/membershipIcons';
import { ProductRepository } from '@/features/shared/Products/ProductRepository';
import { allowCollection } from '@/platform/analytics';
import { closeApp, onHardwareBack } from '@/platform/app';
import { keyValueStore } from '@/platform/keyValueStore';
import { useAuth } from '@/state/AuthProvider';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLeadGen } from '@/state/LeadGenProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { reloadProfile, useIsProfileMissing } from '@/state/profileLoad';
import { CarouselPlaceholder } from '@/ui/cards/CardCarousel/CarouselPlaceholder';
import { SectionHeader } from '@/ui/cards/CardCarousel/SectionHeader';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { BestDeals } from './components/BestDeals';
import { OtherResources } from './components/OtherResources';
import { WhatsNew } from './components/WhatsNew';
import { HeaderHomeTol } from './HeaderHomeTol';
import { HomeSheets } from './HomeSheets';
import { IconCarousel } from './IconCarousel';
import { MyHealth } from './MyHealth';
import { CARD_HEIGHT, NotificationBanner } from './NotificationBanner';
import { requestPushNotificationPermission } from './pushOptIn';
import { UpgradePremiumMembershipWidgetV2 } from './UpgradePremiumMembershipWidgetV2';
import { upgradeIcons } from './upgradeIcons';
import { useHomeData } from './useHomeData';
import { withWaterCard } from './withWaterCard';

const tiersInBangla: Record<string, string> = { basic: 'মৌলিক', standard: 'স্ট্যান্ডার্ড', premium: 'প্রিমিয়াম' };

const SOLUTIONS = 'Orvanta Solutions';

type Props = { route: RouteProp<Record<string, object | undefined>> };

/** The home tab. */
export default function HomeDashBoard({ route }: Props): React.JSX.Element {
  const { profile } = useAuth();
  const { translate } = useLocalization();
  const tierName = useOwnTexts({
    en: (name: string): string | undefined => name,
    bd: (name) => tiersInBangla[name.toLowerCase()],
  });
  const isFocused = useIsFocused();
  const { data, onPull } = useHomeData(profile ?? undefined);
  const { data: unread = 0 } = useUnreadNotifications(profile?.uuid);
  useHomeDuties(profile, isFocused);

  const tier = determineEffectiveMembershipType(profile);
  const health = withWaterCard(data.health, data.water);
  const isProfileMissing = useIsProfileMissing();
  const deals = data.deals ? (
    <BestDeals data={data.deals} />
  ) : (
    <CarouselPlaceholder title={translate('dashboard', 'best_deals')} cardHeight={150} cardWidth={150} />
  );
  return (
    <View style={styles.page}>
      <ErrorBoundary>
        <HeaderHomeTol
          isLoggedIn={!!profile?.uuid}
          firstName={profile?.firstName}
          lastName={profile?.lastName}
          userAvatar={profile?.profilePhoto}
          memberShip={tier}
          membershipTranslation={tierName}
          isNotificationUnread={unread > 0}
          onPressProfile={() => open('Profile')}
          onPressNotification={() => open('Notifications')}
        />
      </ErrorBoundary>
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={onPull} />}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => nativeEvent.contentOffset.y <= -10 && onPull()}
        // Keeps the scroll position when content appears above it.
        maintainVisibleContentPosition={{ minIndexForVisible: 0 }}
        contentContainerStyle={styles.blocks}
      >
        {isProfileMissing ? (
          <ListState hasFailed onRetry={reloadProfile} />
        ) : (
          <>
            {/* One block, so that content inserted at its top pushes the rest down unless the block is scrolled out of view. */}
            <View style={styles.top}>
              <ErrorBoundary>{tier === 'Basic' && deals}</ErrorBoundary>
              <ErrorBoundary>
                {/* The space is reserved until the profile loads, because most members hold a policy. */}
                {(!profile || !!profile.policyNumber) &&
                  (data.policies ? (
                    data.policies.length > 0 && <MyPolicyNewCard policyData={data.policies} />
                  ) : (
                    <CarouselPlaceholder
                      title={translate('dashboard', 'my_policy_title')}
                      cardHeight={213}
                      hasDots={false}
                    />
                  ))}
              </ErrorBoundary>
              <View>
                <SectionHeader
                  title={translate('dashboard', 'my_services')}
                  link="words"
                  onPressNext={() => open('Vitalis')}
                />
                <ErrorBoundary>
                  {profile ? (
                    <IconCarousel
                      data={membershipIcons[`kestrel${tier}`]}
                      len={4}
                      hasDailyHealthAssessment={data.icons?.dailyAssessmentCompleted}
                    />
                  ) : (
                    <CarouselPlaceholder cardHeight={95} />
                  )}
                </ErrorBoundary>
              </View>
            </View>
            <ErrorBoundary>
              {tier?.toLowerCase() !== PREMIUM &&
                (profile ? (
                  <UpgradePremiumMembershipWidgetV2 data={upgradeIcons.Standard} />
                ) : (
                  <Skeleton style={styles.upgrade} />
                ))}
            </ErrorBoundary>
            <ErrorBoundary>
              {data.cards ? <NotificationBanner data={data.cards} /> : <CarouselPlaceholder cardHeight={CARD_HEIGHT} />}
            </ErrorBoundary>
            <ErrorBoundary>
              <RamadanWidget hasRamadanCard={!!data.icons?.isRamadanCardShow} />
            </ErrorBoundary>
            <ErrorBoundary>
              {data.health ? (
                <MyHealth data={health} members={data.members ?? []} clickHandler={() => open('MyHealth')} />
              ) : (
                <CarouselPlaceholder title={translate('dashboard', 'my_health')} cardHeight={130} />
              )}
            </ErrorBoundary>
            <ErrorBoundary>
              {data.banner && <OfferBanner data={data.banner} />}
              {/* Without a tier no banner is requested. */}
              {data.banner === undefined && (!profile || !!tier) && <Skeleton style={styles.banner} />}
            </ErrorBoundary>
            <ErrorBoundary>{(tier === 'Premium' || tier === 'Standard') && deals}</ErrorBoundary>
          </>
        )}
        <ErrorBoundary>
          {data.categories ? (
            <MyOffers data={data.categories} />
          ) : (
            <CarouselPlaceholder title={translate('dashboard', 'my_offers')} cardHeight={150} cardWidth={130} />
          )}
        </ErrorBoundary>
        <ErrorBoundary>
          {data.news ? (
            <WhatsNew data={data.news} onPressNext={() => open('NewOffers', { data: data.news })} />
          ) : (
            <CarouselPlaceholder title={translate('dashboard', 'whats_new_title')} cardHeight={176} cardWidth={200} />
          )}
        </ErrorBoundary>
        <ErrorBoundary>
          {config.SHOW_FEATURE_FLAG === 'true' &&
            (data.products ? (
              <ProductRepository
                title={SOLUTIONS}
                data={data.products}
                onPressNext={() => open('ProductDashboard', { data: data.products })}
              />
            ) : (
              <CarouselPlaceholder title={SOLUTIONS} cardHeight={263} />
            ))}
        </ErrorBoundary>
        <ErrorBoundary>
          {data.resources ? (
            <OtherResources
              data={data.resources}
              onPressNext={() => open('OtherResources', { data: data.resources })}
            />
          ) : (
            <CarouselPlaceholder title={translate('dashboard', 'other_resources_title')} cardHeight={130} />
          )}
        </ErrorBoundary>
      </ScrollView>
      <ErrorBoundary isOverlay>
        <HomeSheets isInFront={isFocused && route.name === 'Home'} />
      </ErrorBoundary>
    </View>
  );
}

/** The home tab's side effects that the rest of the app relies on. */
function useHomeDuties(profile: UserProfile | null | undefined, isFocused: boolean) {
  const { setExitNav } = useLeadGen();
  const policyOwner = useRef<string>(undefined);

  /** Selects the default policy, unless a policy screen is open on top with another one. */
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

  // Other screens change it while this one is unfocused.
  useEffect(() => setExitNav('dashboard'), [isFocused]);
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  blocks: { paddingTop: 8, paddingBottom: 24, gap: 16 },
  top: { gap: 16 },
  banner: { height: 120, marginHorizontal: 16 },
  upgrade: { height: 104, marginHorizontal: 16, borderRadius: 12 },
});
