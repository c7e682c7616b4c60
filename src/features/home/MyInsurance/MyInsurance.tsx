import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { config } from '@/config';
import { IconCarousel } from '@/features/home/DashBoard/IconCarousel';
import { MyPolicyNewCard } from '@/features/policy/CustomerPortal/MyPolicyNewCard';
import { membershipIcons } from '@/features/shared/EntryRules/membershipIcons';
import { ProductRepository } from '@/features/shared/Products/ProductRepository';
import { ShortcutPlaceholder } from '@/features/shared/Shortcuts/ShortcutPlaceholder';
import { getPolicyDetails } from '@/services/requests/policies';
import { getProducts } from '@/services/requests/products';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLeadGen } from '@/state/LeadGenProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { CarouselPlaceholder } from '@/ui/cards/CardCarousel/CarouselPlaceholder';
import { SectionHeader } from '@/ui/cards/CardCarousel/SectionHeader';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { CardsList } from './components/CardsList';
import { CustomCard } from './components/CustomCard';
import { ShortcutsTop } from './components/ShortcutsTop';
import { getShortcutIcons } from './quickLinks';
import { type InsuranceCardItem, riderData } from './riderData';

const PRODUCTS = 'Product You May Like';

/** The insurance tab: the user's policies, or what the insurer has for those without one. */
export default function MyInsurance(): React.JSX.Element {
  const { profile } = useAuth();
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { setExitNav } = useLeadGen();
  const { show, sheet } = useWebPage();
  const isFocused = useIsFocused();
  useEffect(() => setExitNav('dashboard'), [isFocused]);

  const uuid = profile?.uuid;
  const policies = useQuietLoad(uuid && profile, async () => (await getPolicyDetails(uuid ?? '')).data.data);
  const products = useQuietLoad(profile ?? undefined, async () => (await getProducts()).data.data ?? []);

  function handleWebView({ title, url, navigateTo }: Partial<InsuranceCardItem>) {
    show(url);
    if (title === 'Orvanta solutions') linkClick('Orvanta Solutions');
    linkClick(navigateTo?.name);
    if (navigateTo) open(navigateTo.name);
  }

  const tier = profile?.membershipType ?? '';
  const { premiumOptions, getRiderPlans } = riderData(translate);
  const isPersonal = profile?.policyHolderFlag === 'PERSONAL';
  const held = isPersonal ? policies.data : [];
  return (
    <View style={styles.page}>
      <HeaderInnerPage title={translate('myinsurance', 'heading')} showBackButton={false} showCloseButton={false} />
      <ScrollView contentContainerStyle={styles.blocks}>
        {held?.length ? (
          <>
            <IconCarousel data={membershipIcons.kestrelMyInsurance} len={4} policyData={held} />
            <MyPolicyNewCard policyData={held} isMyInsurance />
          </>
        ) : !profile || (!held && !policies.hasFailed) ? (
          <>
            <View style={styles.tiles}>
              {[1, 2, 3, 4].map((tile) => (
                <ShortcutPlaceholder key={tile} />
              ))}
            </View>
            <CarouselPlaceholder title={translate('dashboard', 'my_policy_title')} cardHeight={220} hasDots={false} />
          </>
        ) : (
          <>
            <ShortcutsTop data={getShortcutIcons(translate, profile)} onClickIcon={handleWebView} />
            {held ? (
              <View>
                <SectionHeader title={translate('myinsurance', 'orvanta_solutions_header')} />
                {premiumOptions.map((item) => (
                  <View key={item.id} style={styles.alone}>
                    <CustomCard item={item} onCtaHandler={handleWebView} />
                  </View>
                ))}
              </View>
            ) : (
              <ListState hasFailed onRetry={policies.reload} />
            )}
          </>
        )}
        {config.SHOW_FEATURE_FLAG === 'true' &&
          (products.data || products.hasFailed ? (
            <ProductRepository
              title={PRODUCTS}
              data={products.data ?? []}
              onPressNext={() => open('ProductDashboard', { data: products.data })}
            />
          ) : (
            <CarouselPlaceholder title={PRODUCTS} cardHeight={263} />
          ))}
        <View>
          <SectionHeader title={translate('myinsurance', tier === 'Basic' ? 'be_a_policyholder' : 'plans_n_riders')} />
          <CardsList data={getRiderPlans(tier)} onPressLink={handleWebView} />
        </View>
      </ScrollView>
      <ModalWithWebview {...sheet} executeJavascript={false} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  blocks: { paddingTop: 20, paddingBottom: 24, gap: 16 },
  tiles: { flexDirection: 'row' },
  alone: { marginHorizontal: 16 },
});
