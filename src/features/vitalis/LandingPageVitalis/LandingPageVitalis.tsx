import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { listen } from '../../../base/events';
import { COLORS } from '../../../base/palette';
import { fontFamily } from '../../../base/theme';
import { getVitalisCarePathways } from '../../../services/requests/carePathways';
import { getVisitedIcons } from '../../../services/requests/homeDashboard';
import { useAuth } from '../../../state/AuthProvider';
import { useLeadGen } from '../../../state/LeadGenProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { useAnswer, useLoad } from '../../../state/useLoad';
import { FontedText } from '../../../ui/FontedText/FontedText';
import { HeaderInnerPage } from '../../../ui/HeaderInnerPage/HeaderInnerPage';
import { ListState } from '../../../ui/ListState/ListState';
import { CardList } from './components/CardList';
import { CustomPill } from './components/CustomPill';
import { type Sorting, serviceGroups } from './serviceGroups';
import { useServiceEntry } from './useServiceEntry';

const pills = { membership: 'membership', typeOfService: 'type_of_service' } as const;

/** The services of the health programme, by tier or by kind. */
export default function LandingPageVitalis(): React.JSX.Element {
  const { translate } = useLocalization();
  const { setExitNav } = useLeadGen();
  const uuid = useAuth().profile?.uuid;
  const [sorting, setSorting] = useState<Sorting>('membership');
  const { data, hasFailed, reload } = useLoad(uuid, () => getVitalisCarePathways(uuid as string));
  const { data: icons, reload: readIcons } = useAnswer(uuid, () => getVisitedIcons(uuid as string));
  const { onPressCard, sheets } = useServiceEntry();

  const refreshIcons = useEffectEvent(() => void (uuid && readIcons()));
  useEffect(() => {
    setExitNav('dashboard');
    return listen('refreshDailyAssessmentIcons', () => refreshIcons());
  }, []);

  function sortBy(next: Sorting) {
    if (next === sorting) return;
    setSorting(next);
    void reload();
  }
  const groups = serviceGroups(data?.data, sorting, icons?.data.data?.dailyAssessmentCompleted === true);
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
        {groups.map((group) => (
          <CardList key={group.name} group={group} onPressCard={onPressCard} />
        ))}
        {!groups.length && (data || hasFailed) ? <ListState hasFailed={hasFailed} onRetry={reload} /> : null}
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
  label: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 14, lineHeight: 20 },
  groups: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24, gap: 24 },
});
