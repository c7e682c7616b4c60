/*
 * Shows the programme's service cards under two pills that choose the grouping. The cards and the
 * assessment state load separately by user id, and the chosen list combines them. Presses go to
 * `useServiceEntry`, whose sheets are rendered beside the scroll view so that they survive a
 * change of grouping.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { listen } from '@/base/events';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { getVitalisCarePathways } from '@/services/requests/carePathways';
import { getVisitedIcons } from '@/services/requests/homeDashboard';
import { useAuth } from '@/state/AuthProvider';
import { useLoad, useQuietLoad } from '@/state/hooks/useLoad';
import { useLeadGen } from '@/state/LeadGenProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { FontedText } from '@/ui/text/FontedText';
import { CustomPill } from './components/CustomPill';
import { MembershipServices, TypeOfServices } from './components/MembershipServices';
import type { Sorting } from './serviceGroups';
import { useServiceEntry } from './useServiceEntry';

/**
 * The key order is the order of the pills, and the keys are also the `Sorting` values; the values
 * are translation keys.
 */
const pills = { membership: 'membership', typeOfService: 'type_of_service' } as const;

/**
 * One grouping is enough, because `serviceGroups` treats a missing one as empty lists. With
 * neither, throwing leads to the retry view instead of a page of bare headings.
 */
async function loadCards(uuid: string) {
  const { data } = await getVitalisCarePathways(uuid);
  if (!data.membership && !data.typeOfService) throw new Error('The response has no cards');
  return data;
}

/** The services of the health programme, by tier or by kind. */
export default function LandingPageVitalis(): React.JSX.Element {
  const { translate } = useLocalization();
  const { setExitNav } = useLeadGen();
  const uuid = useAuth().profile?.uuid;
  const [sorting, setSorting] = useState<Sorting>('membership');
  // The cast relies on the loader not being run while the user id is undefined.
  const { data, hasFailed, reload } = useLoad(uuid, () => loadCards(uuid as string));
  // Kept apart from the cards, so a failure here does not replace them with the retry view.
  const { data: icons, reload: readIcons } = useQuietLoad(uuid, () => getVisitedIcons(uuid as string));
  const { onPressCard, sheets } = useServiceEntry();

  // The effect below subscribes once, yet this must use the current user id and reload function;
  // an effect event reads both at call time. Without a profile it does nothing.
  const refreshIcons = useEffectEvent(() => void (uuid && readIcons()));
  // Whatever `listen` returns becomes the effect's cleanup, so it must be returned for the
  // subscription to end with the screen.
  useEffect(() => {
    setExitNav('dashboard');
    return listen('refreshDailyAssessmentIcons', () => refreshIcons());
  }, []);

  // Pressing the active pill is ignored, so it causes no request. A real change switches the list
  // and also fetches the cards again.
  function sortBy(next: Sorting) {
    if (next === sorting) return;
    setSorting(next);
    void reload();
  }
  // Only an explicit `true` counts. While the icons are loading, or when the field is absent, the
  // assessment card stays visible.
  const isAssessed = icons?.data.data?.dailyAssessmentCompleted === true;
  // `sorting` is also the scroll view's key, so a switch mounts a new one and the other list
  // starts at the top.
  const Services = sorting === 'membership' ? MembershipServices : TypeOfServices;
  return (
    <View style={styles.page}>
      <HeaderInnerPage title={translate('dashboard', 'vitalis')} showBackButton={false} showCloseButton={false} />
      <View style={styles.pills}>
        <FontedText text={translate('dashboard', 'sort_by_title')} style={styles.label} />
        {(Object.keys(pills) as Sorting[]).map((name) => (
          <CustomPill
            key={name}
            text={translate('dashboard', pills[name])}
            isActive={name === sorting}
            onPress={() => sortBy(name)}
          />
        ))}
      </View>
      <ScrollView key={sorting} contentContainerStyle={styles.groups}>
        {data ? (
          <Services data={data} isAssessed={isAssessed} handleCardClick={onPressCard} />
        ) : (
          hasFailed && <ListState hasFailed onRetry={reload} />
        )}
      </ScrollView>
      {sheets}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  pills: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  label: textStyles.regular,
  groups: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24, gap: 24 },
});
