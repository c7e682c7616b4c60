/*
 * Shows the fasting timetable with its reminder and region settings, preceded by an introduction
 * for users who have not visited yet. The page calls useSehriIftar once and hands the result to
 * Timetable, which keeps the timetable query and passes settings and change on to Settings, the
 * header of the list. Settings reads its values from settings and writes them through change; its
 * own state is just whether the region sheet is open. Continuing from the introduction records the
 * visit, and the timetable replaces it once the profile counts as visited.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { visited } from '@/base/profile';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { useAuth } from '@/state/AuthProvider';
import { useFirstVisit } from '@/state/hooks/useFirstVisit';
import { useLocalization } from '@/state/LocalizationProvider';
import { returnTo } from '@/state/navigation';
import { ActionButtonComponent } from '@/ui/buttons/ActionButtonComponent';
import { ToggleSwitch } from '@/ui/choices/ToggleSwitch';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BasicSplashScreen } from '@/ui/pages/BasicSplashScreen';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { FastingDayRow, TableHeader } from './components/FastingDayRow';
import { MultipleSelectDropdown } from './components/MultipleSelectDropdown';
import { RegionSheet } from './components/RegionSheet';
import { sehriIftarData } from './reminderSettings';
import { useSehriIftar } from './useSehriIftar';

/**
 * The visited check, the first-visit hook and the status update share this string. They must
 * agree, or the check would look for another category than the one recorded.
 */
const CATEGORY = 'Sehri-Iftar Timings';

const leave = () => returnTo('dashboard');

/** Fasting times and their reminders. Tapping a reminder can open this screen before the profile has loaded. */
export default function SehriIftarPage(): React.JSX.Element {
  const { profile, updateActivityStatus } = useAuth();
  const { translate } = useLocalization();
  // The hooks stand before the early return because React needs them in the same order on each
  // render. The fasting data is therefore requested while the introduction is still showing.
  const fasting = useSehriIftar();
  const visit = useFirstVisit(CATEGORY);
  const tellNotSaved = useNotSaved();
  // Without a profile the visit cannot be judged, so the timetable is shown; it can still give way
  // to the introduction when a profile without this visit arrives.
  if (!profile || visited(profile, CATEGORY)) return <Timetable {...fasting} />;

  function goOn() {
    OrvantaToast.onPress(); // dismisses the toast of an earlier attempt
    void visit(() => updateActivityStatus(CATEGORY), tellNotSaved);
  }
  // The introduction and the timetable each mount their own ToastPopup, since just one of them is
  // rendered at a time.
  return (
    <>
      <BasicSplashScreen
        headerTitle={translate('ramadan', 'sehri_n_iftar_timings_title')}
        onClose={leave}
        splashImage={require('./pictures/BackgroundMuslimBreakFast.svg')}
        heading={translate('ramadan', 'sehri_n_iftar_timings_title')}
        description={translate('ramadan', 'sehri_n_iftar_splash_content')}
        showDisclaimer={false}
        continueBtnVariant="secondary"
        primaryBtnTitle={translate('ramadan', 'continue_button')}
        onContinue={goOn}
      />
      <ToastPopup />
    </>
  );
}

/**
 * The props are typed from the hook's result, so a member added to useSehriIftar reaches Settings
 * through the rest object without a change here.
 */
function Timetable({ timetable, ...reminders }: ReturnType<typeof useSehriIftar>) {
  const { translate } = useLocalization();
  const { bottom } = useInsets();
  // The header is passed as an element of a stable component type, so Settings keeps its open
  // region sheet when the list re-renders; an inline component function would be remounted each
  // time. Counting isFetching as loading makes a retry after a failure show progress.
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('ramadan', 'sehri_n_iftar_timings_title')}
        showBackButton={false}
        onPressClose={leave}
      />
      <FlatList
        data={timetable.data}
        renderItem={({ item }) => <FastingDayRow day={item} />}
        initialNumToRender={12}
        ListHeaderComponent={<Settings {...reminders} />}
        ListEmptyComponent={
          <ListState
            isLoading={timetable.isPending || timetable.isFetching}
            hasFailed={timetable.isError}
            onRetry={() => void timetable.refetch()}
          />
        }
        contentContainerStyle={[styles.list, { paddingBottom: bottom }]}
      />
      <ToastPopup />
    </View>
  );
}

function Settings({ settings, change }: Pick<ReturnType<typeof useSehriIftar>, 'settings' | 'change'>) {
  const { translate } = useLocalization();
  const [isChoosing, setIsChoosing] = useState(false);
  // Until the settings arrive, the switch shows off, both reminder fields are absent and the
  // region is blank.
  const { region, isOn = false } = settings ?? {};
  const reminders = translate('ramadan', 'sehri_n_iftar_reminders_title');
  // The name serves as the settings key and as the stem of the text keys: 'sehri' reads
  // settings.sehri, 'sehri_reminder' and 'sehri_toast_content'. A further field would need all
  // three.
  const field = (name: 'sehri' | 'iftar') => (
    <MultipleSelectDropdown
      label={translate('ramadan', `${name}_reminder`)}
      value={settings?.[name] ?? []}
      data={sehriIftarData(translate).sehriIftarOptions}
      btnText={translate('ramadan', 'save_button')}
      onSave={async (chosen) => {
        // The toast waits for change to report success. The dropdown does not wait for this
        // callback, so its sheet is already closing by then.
        if (await change(name, chosen))
          OrvantaToast.show({ type: 'success', text1: translate('ramadan', `${name}_toast_content`) });
      }}
    />
  );
  // The switch sends the opposite of the value shown; before the settings have loaded that means
  // true. Turning reminders off removes the two fields from view without altering their selections
  // here.
  return (
    <>
      <ActionButtonComponent
        title={reminders}
        textStyle={styles.reminders}
        rightComponent={
          <ToggleSwitch
            aria-label={reminders}
            isOn={isOn}
            offColor={COLORS.darkgray}
            onToggle={() => void change('isOn', !isOn)}
          />
        }
      />
      {isOn && (
        <View style={styles.fields}>
          {field('sehri')}
          {field('iftar')}
        </View>
      )}
      <View style={styles.region}>
        <FontedText text={translate('ramadan', 'sehri_n_iftar_timings_in')} style={styles.regionText} />
        <Pressable
          role="button"
          onPress={() => setIsChoosing(true)}
          style={({ pressed }) => [styles.place, pressed && { opacity: 0.5 }]}
        >
          <MapPin size={20} color={COLORS.blue2} />
          <FontedText text={region} color={COLORS.blue2} style={[styles.regionText, styles.bold]} />
        </Pressable>
      </View>
      <TableHeader />
      <RegionSheet
        isVisible={isChoosing}
        region={region}
        onChoose={(chosen) => {
          // The sheet closes at once instead of staying open until the new region has been stored.
          setIsChoosing(false);
          void change('region', chosen);
        }}
        onClose={() => setIsChoosing(false)}
      />
    </>
  );
}

const { NotoSans } = fontFamily;
/**
 * The flexGrow on list lets the content fill the screen when there are no rows, which gives the
 * empty state room. The minHeight of 44 keeps the region button easy to hit although its text is
 * small.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  list: { flexGrow: 1 },
  reminders: { fontFamily: NotoSans.Regular, fontSize: 16, lineHeight: 22, color: COLORS.darkestgray },
  fields: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  region: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 4,
    paddingHorizontal: 16,
    borderTopWidth: 8,
    borderTopColor: COLORS.lightgray,
  },
  regionText: textStyles.regular,
  place: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44, paddingHorizontal: 4 },
  bold: { fontFamily: NotoSans.Bold },
});
