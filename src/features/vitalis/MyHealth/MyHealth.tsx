/*
 * Loads the health tools and today's water separately and shows them as one list of cards. Two
 * app-wide events reload both, so a change made in a tracker reaches this screen. Opening a card
 * reports its category back here for analytics and the activity log. Failure, first load and
 * loaded data each have their own display.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { listen } from '@/base/events';
import { COLORS } from '@/base/theme/palette';
import { getMyHealth } from '@/services/requests/homeDashboard';
import { getUserActivityClick } from '@/services/requests/userActivity';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useFamilyMembers } from '@/state/hooks/useFamilyMembers';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { signedInUuid } from '@/state/session';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { useInsets } from '@/ui/pages/useInsets';
import { HealthCard } from './HealthCard';
import { clickOn, type ToolCategory } from './tools';
import { waterCard } from './waterCard';

/**
 * Kept outside the component, so it is the same object on each render.
 */
const origin = { prevRoute: 'MyHealth' };

/** All health tools with their latest results, and today's water. */
export default function MyHealth() {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const { linkClick } = useAnalytics();
  const { members } = useFamilyMembers(true);
  const { bottom } = useInsets();
  const uuid = profile?.uuid;

  const isFocused = useIsFocused();
  const setLoading = useSetLoading();
  // Falls back to the session's uuid while the profile has none. A response without a list counts
  // as an empty list, so the skeletons go away.
  const health = useQuietLoad(
    uuid ?? '',
    async () => (await getMyHealth(uuid || (await signedInUuid()))).data.healthInformation ?? [],
    (isOn) => setLoading(isOn && isFocused), // otherwise the loader would cover the water tracker after every glass
  );
  const water = useQuietLoad('today', waterCard);
  // An effect event sees the latest render's values, so the listeners below can subscribe once and
  // still call the current reload functions.
  const refresh = useEffectEvent(() => {
    void health.reload();
    void water.reload();
  });
  // Either event reloads both lists. The cleanup removes both listeners; otherwise they would
  // outlive the screen.
  useEffect(() => {
    const stops = [listen('refreshMyHealthList', () => refresh()), listen('refreshWaterReminder', () => refresh())];
    return () => stops.forEach((stop) => void stop());
  }, []);

  function checkIconClick(category: ToolCategory) {
    if (category !== 'medicine reminder') void linkClick('Start');
    // `clickOn` gives nothing for the medicine reminder, so it is logged in neither place.
    const click = category === 'calorie' ? undefined : clickOn(category); // only the home tab tracks that click
    // Skipped without a profile uuid. A failed log request is ignored, since the tool has already
    // been opened.
    if (click && uuid) getUserActivityClick(uuid, click).catch(() => {});
  }

  // A failed refresh clears the list, which would be stale after a change elsewhere.
  const tools = health.hasFailed ? [] : health.data?.filter(({ name }) => !name.includes('What is Vitalis'));
  // Water comes last and waits for the tools, so it does not show alone above the skeletons. After
  // a failed load `tools` is an empty list, not undefined, so the water card still appears below
  // the retry message.
  const entries = tools && water.data ? [...tools, water.data] : (tools ?? []);
  return (
    <View style={styles.page}>
      <HeaderInnerPage title={translate('dashboard', 'my_health')} showCloseButton={false} onPressBack={goBack} />
      <ScrollView contentContainerStyle={[styles.cards, { paddingBottom: bottom + 16 }]}>
        {health.hasFailed && <ListState hasFailed onRetry={health.reload} />}
        {!health.data &&
          !health.hasFailed &&
          [1, 2, 3, 4, 5].map((card) => <Skeleton key={card} style={styles.coming} />)}
        {entries.map((entry) => (
          <HealthCard key={entry.name} entry={entry} members={members} origin={origin} onOpen={checkIconClick} />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.lightgray },
  cards: { flexGrow: 1, gap: 16, padding: 16 },
  coming: { height: 130, backgroundColor: COLORS.white },
});
