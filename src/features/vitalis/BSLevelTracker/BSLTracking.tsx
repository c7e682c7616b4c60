import { type StaticScreenProps, useIsFocused } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { COLORS } from '@/base/theme/palette';
import { CalendarNavigator } from '@/features/shared/CalendarNavigator/CalendarNavigator';
import { calendarOptions, getLimits, getToday, toYMDFormat } from '@/features/shared/CalendarNavigator/calendar';
import { useCalendarNavigation } from '@/features/shared/CalendarNavigator/useCalendarNavigation';
import { noteGoodResult } from '@/features/vitalis/Assessments/noteGoodResult';
import { deleteBloodSugarRecord } from '@/services/requests/bloodSugar';
import { BloodSugarUrl, BloodSugarWaveId } from '@/services/surveyLinks';
import { useAuth } from '@/state/AuthProvider';
import { useBackKey } from '@/state/hooks/useBackKey';
import { myself } from '@/state/hooks/useFamilyMembers';
import { useIsStillOpen } from '@/state/hooks/useIsStillOpen';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, returnTo } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotRemoved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { PageFoot } from '@/ui/pages/PageFoot';
import { ExitAlert } from '@/ui/sheets/ExitAlert';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';
import type { BarRow, Drilled } from './chartData';
import { PersonRow } from './components/PersonRow';
import { ReadingsChart } from './components/ReadingsChart';
import { RoundedButton } from './components/RoundedButton';
import type { TrackerParams } from './openTracker';
import { isFamilyMember } from './person';
import { sentDate, useReadings } from './useReadings';
import { useTrackerSummary } from './useTrackerSummary';

type Props = StaticScreenProps<TrackerParams | undefined>;

/** A person's readings by day, week, month and year. */
export default function BSLTracking({ route }: Props): React.JSX.Element {
  const { selectedProfile, prevRoute, tabName, successMessage, recordDate, isNewRecordAdded } = route.params ?? {};
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const oneAtATime = useOneAtATime();
  const isStillOpen = useIsStillOpen();
  const tellNotRemoved = useNotRemoved();
  const summary = useTrackerSummary();
  const person = selectedProfile ?? myself(profile);

  const calendar = useCalendarNavigation(recordDate);
  const { calendarOption: view, setCalendarOption, currentDate, setCurrentDate, navigateDates } = calendar;
  const { isNewest, isOldest } = getLimits(view, currentDate);
  const { entries, hasEarlier, hasFailed, reload } = useReadings(person, view, currentDate);
  const [drilled, setDrilled] = useState<Drilled>();
  const [removing, setRemoving] = useState<string | number>();

  const isFocused = useIsFocused();
  const showDay = useEffectEvent(() => setCalendarOption('Day'));
  useEffect(() => {
    if (isFocused) showDay();
  }, [isFocused]);

  const isOpen = useRef(false);
  const welcome = useEffectEvent(() => {
    const isFirst = !isOpen.current;
    isOpen.current = true;
    if (!successMessage) return;
    OrvantaToast.show({ type: 'success', text1: <MarkedParagraph text={successMessage} /> });
    const date = recordDate || getToday();
    if (date !== currentDate) setCurrentDate(date);
    else if (!isFirst) reload();
  });
  // Every navigation back to this screen passes a new params object.
  useEffect(() => welcome(), [route.params]);

  async function leave() {
    if (prevRoute === 'dashboard' || prevRoute === 'MyHealth') {
      const survey = { uri: BloodSugarUrl, title: 'Rate Blood Sugar Tracker', waveId: BloodSugarWaveId };
      emit('refreshOpinatScreen', { ...survey, showOpinat: true });
      emit('refreshMyHealthList');
    }
    if (isNewRecordAdded) await noteGoodResult();
    if (isStillOpen()) returnTo(prevRoute || 'BSLSelectProfile', { prevRoute, tabName });
  }
  useBackKey(leave);

  function onGraphRecordClick({ view: next, date, drilled: row }: BarRow['opens']) {
    setCalendarOption(next);
    setCurrentDate(date);
    setDrilled(row);
  }

  const removeBloodSugarRecord = (id: string | number) =>
    oneAtATime(async () => {
      const { data } = await deleteBloodSugarRecord(
        id,
        profile?.uuid,
        isFamilyMember(person),
        person.id,
        sentDate(currentDate),
      );
      setRemoving(undefined);
      await summary.refresh();
      if (!isStillOpen()) return emit('refreshMyHealthList');
      const { nearestDateHavingData, isPastRecordPresent, isFutureRecordPresent } = data;
      const nearest = dayjs(nearestDateHavingData ?? null).isValid()
        ? toYMDFormat(dayjs(nearestDateHavingData))
        : currentDate;
      const isGone = !nearestDateHavingData && !isPastRecordPresent && !isFutureRecordPresent;
      if (!isGone) OrvantaToast.show({ type: 'info', text1: translate('bloodsugarlevel', 'remove_record_toast') });
      if (!isPastRecordPresent && isFutureRecordPresent && nearest !== currentDate) return setCurrentDate(nearest);
      reload();
      if (isGone) switchPerson();
    }).catch(tellNotRemoved); // the confirmation stays open

  const switchPerson = () => open('BSLSwitchProfile', { prevSelectedProfile: selectedProfile, prevRoute, tabName });

  return (
    <View style={styles.page}>
      <HeaderAnimatedTolV2
        title={translate('bloodsugarlevel', 'page_title').trim()}
        headerType="small"
        showBackBtn
        onPressBack={leave}
        childrenContainerStyles={styles.content}
      >
        <ScrollView contentContainerStyle={styles.scroll}>
          <View style={styles.top}>
            <PersonRow person={person} onSwitch={switchPerson} />
            <View style={styles.views}>
              {calendarOptions.map(({ label, option }) => (
                <RoundedButton
                  key={label}
                  option={translate('bloodsugarlevel', option)}
                  selected={label === view}
                  onPress={() => {
                    setCurrentDate(getToday());
                    setCalendarOption(label);
                  }}
                />
              ))}
            </View>
            <CalendarNavigator
              textContent={calendar.textContent}
              onPrevClick={view === 'Year' ? undefined : () => navigateDates('prev')}
              onNextClick={view === 'Year' ? undefined : () => navigateDates('next')}
              disablePrev={isOldest || !hasEarlier}
              disableNext={isNewest}
            />
          </View>
          {hasFailed ? (
            <ListState hasFailed onRetry={reload} />
          ) : (
            <ReadingsChart
              view={view}
              entries={entries}
              drilled={drilled}
              onOpen={onGraphRecordClick}
              onRemove={setRemoving}
            />
          )}
        </ScrollView>
        <PageFoot edge="line" below={12} style={styles.foot}>
          <OrvantaButton
            variant="secondary"
            isFullWidth
            text={translate('bloodsugarlevel', 'add_record_button')}
            onPress={() => open('BSLRecord', { selectedProfile, onQuitNavigation: 'BSLTracking', prevRoute, tabName })}
          />
        </PageFoot>
      </HeaderAnimatedTolV2>
      <ToastPopup />
      <ExitAlert
        isVisible={removing !== undefined}
        titleText={translate('bloodsugarlevel', 'quit_title')}
        descriptionText={translate('bloodsugarlevel', 'quit_description')}
        showSecondaryBtn={false}
        primaryButtonText={translate('bloodsugarlevel', 'label_remove')}
        onPressPrimaryButton={() => removing !== undefined && void removeBloodSugarRecord(removing)}
        onPressClose={() => setRemoving(undefined)}
        onPressBackdrop={() => setRemoving(undefined)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { backgroundColor: COLORS.lightgray },
  scroll: { flexGrow: 1, paddingBottom: 16 },
  top: { gap: 12, paddingTop: 12, backgroundColor: COLORS.white },
  views: { flexDirection: 'row', gap: 8, paddingHorizontal: 16 },
  foot: { backgroundColor: COLORS.white },
});
