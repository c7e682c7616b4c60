import { StyleSheet, View } from 'react-native';
import { determineEffectiveMembershipType } from '@/base/profile';
import { whileBusy } from '@/base/whileBusy';
import { WholeList } from '@/features/home/DashBoard/WholeList';
import { getBestDealsList } from '@/services/requests/homeDashboard';
import { useAuth } from '@/state/AuthProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { reloadProfile, useIsProfileMissing } from '@/state/profileLoad';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { Deal } from './Deal';

export default function BestDeals() {
  const { profile } = useAuth();
  const { translate } = useLocalization();
  const setLoading = useSetLoading();
  const { show, sheet } = useWebPage();
  const title = translate('dashboard', 'best_deals');

  const memberType = determineEffectiveMembershipType(profile);
  const uuid = profile?.uuid;
  const isProfileMissing = useIsProfileMissing();
  const { data, hasFailed, reload } = useQuietLoad(profile ?? undefined, async () =>
    uuid && memberType ? (await getBestDealsList({ memberType, uuid })).data.data : [],
  );

  const retry = isProfileMissing ? reloadProfile : () => void whileBusy(setLoading, reload);
  const problem = <ListState hasFailed={hasFailed || isProfileMissing} onRetry={retry} />;
  return (
    <>
      <WholeList
        title={title}
        onPressBack={() => open('dashboard')}
        columns={2}
        data={data ?? []}
        keyOf={({ id }) => id}
        renderItem={(deal) => <Deal deal={deal} label={`${title} ${(data?.indexOf(deal) ?? 0) + 1}`} showPage={show} />}
        state={data || hasFailed || isProfileMissing ? problem : <Placeholder />}
      />
      <ModalWithWebview {...sheet} />
    </>
  );
}

const Placeholder = () => (
  <View style={styles.blocks}>
    {[1, 2, 3, 4, 5, 6].map((block) => (
      <Skeleton key={block} style={styles.block} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  blocks: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 16 },
  block: { width: '48%', aspectRatio: 1 },
});
