import type { StaticScreenProps } from '@react-navigation/native';
import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';
import { dayOf, monthFirstToDayFirst } from '@/base/dates';
import { emit } from '@/base/events';
import { responseOf } from '@/services/failure';
import { saveBloodSugar } from '@/services/requests/bloodSugar';
import { useAuth } from '@/state/AuthProvider';
import { myself } from '@/state/hooks/useFamilyMembers';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, isInStack, openByName } from '@/state/navigation';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { QuitQuestion } from '@/ui/sheets/QuitQuestion';
import { sentLevel } from './bslSchema';
import { DoctorOffer } from './components/DoctorOffer';
import { RecordFields } from './components/RecordFields';
import { openTracker, type TrackerParams } from './openTracker';
import { isFamilyMember } from './person';
import { useTrackerSummary } from './useTrackerSummary';

type Props = StaticScreenProps<
  | (Pick<TrackerParams, 'selectedProfile' | 'prevRoute' | 'tabName'> & {
      /** Where to navigate when the user quits. */
      onQuitNavigation?: string;
      /** Whether this is the first reading of a newly selected person. */
      isNewRecord?: boolean;
    })
  | undefined
>;

/** In mmol/L; a higher level sends the user to a doctor instead of being saved. */
const HIGHEST_LEVEL = 40;
const IS_DOUBLE = 'There is already a record for this date and time.';

/** Adds a reading for the user or a family member. */
export default function BSLevelRecord({ route }: Props) {
  // Kept in state: the upgrade flow returns here without parameters, and the reading must stay with the same person.
  const [{ selectedProfile, onQuitNavigation, isNewRecord, ...origin } = {}] = useState(route.params);
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const oneAtATime = useOneAtATime();
  const summary = useTrackerSummary();
  const [sheet, setSheet] = useState<'quit' | 'tooHigh'>();
  const hide = () => setSheet(undefined);
  const person = selectedProfile ?? myself(profile);

  const save: ComponentProps<typeof RecordFields>['onSave'] = async (values) => {
    const { bloodSugarLevel, note, recordDate, recordTime, takeMedicationTimeId } = values;
    if (Number(bloodSugarLevel) > HIGHEST_LEVEL) return setSheet('tooHigh');
    await oneAtATime(async (isStillOpen) => {
      if (isFamilyMember(person) && !person.id)
        throw new Error("Without an id the reading would become the user's own");
      await saveBloodSugar({
        bloodSugarLevel: sentLevel(bloodSugarLevel),
        note,
        recordDate: monthFirstToDayFirst(recordDate),
        recordTime,
        takeMedicationTimeId: takeMedicationTimeId.value,
        uuid: profile?.uuid,
        associateId: isFamilyMember(person) ? person.id : undefined,
      });
      // The reading is already saved, even if the following requests fail.
      if (isNewRecord) await summary.noteVisit(person);
      await summary.refresh();
      if (!isStillOpen()) {
        emit('refreshBloodSugarReadings');
        return emit('refreshMyHealthList');
      }
      openTracker({
        ...origin,
        selectedProfile,
        isNewRecordAdded: true,
        recordDate: dayOf(recordDate)?.format('YYYY-MM-DD'),
        successMessage: translate('bloodsugarlevel', 'add_record_toast_msg'),
      });
    }).catch((failure) => {
      const isDouble = responseOf(failure)?.data?.message === IS_DOUBLE;
      const text1 = isDouble ? IS_DOUBLE : 'An error occurred while adding blood sugar record.';
      showErrorToast(text1);
    });
  };

  function quit() {
    // Going back keeps the previous screen's parameters.
    if (onQuitNavigation && !isInStack(onQuitNavigation)) openByName(onQuitNavigation, { ...origin, selectedProfile });
    else goBack();
  }

  return (
    <KeyboardRoom style={styles.page}>
      <HeaderAnimatedTolV2
        title={translate('bloodsugarlevel', 'add_record_page_title')}
        headerType="no-stepper"
        showCloseBtn
        onPressClose={() => setSheet('quit')}
        childrenContainerStyles={styles.fields}
      >
        <RecordFields onSave={save} />
      </HeaderAnimatedTolV2>
      <ToastPopup />
      <QuitQuestion
        isVisible={sheet === 'quit'}
        modalHeight="auto"
        title={translate('bloodsugarlevel', 'quit_modal_title')}
        description={translate('bloodsugarlevel', 'quit_modal_description')}
        button={translate('bloodsugarlevel', 'quit_modal_button')}
        onQuit={quit}
        onClose={hide}
      />
      <DoctorOffer isVisible={sheet === 'tooHigh'} patient={person} onClose={hide} />
    </KeyboardRoom>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  fields: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
});
