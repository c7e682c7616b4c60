/*
 * Lets the user pick a family member, asks the server whether that person has readings, and opens
 * the tracker or the entry form accordingly. A person without readings may first get a prompt to
 * add one. The `origin` parameters go along to each screen opened from here, and the form also
 * receives `route` as the place to go on quitting.
 */
import { type ComponentProps, useState } from 'react';
import { logs } from '@/base/log';
import { MemberPicker } from '@/features/vitalis/Assessments/MemberPicker';
import { getBloodSugarDataByUser } from '@/services/requests/bloodSugar';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { ExitAlert } from '@/ui/sheets/ExitAlert';
import { getNoBloodSugarRecordsStatus } from '../bloodSugarNavigation';
import type { TrackerParams } from '../openTracker';
import { asTracked, isFamilyMember, type TrackedPerson } from '../person';
import { useTrackerSummary } from '../useTrackerSummary';

type Props = Pick<ComponentProps<typeof MemberPicker>, 'title' | 'headerType' | 'onPressClose'> & {
  route: 'BSLSelectProfile' | 'BSLSwitchProfile';
  origin: Pick<TrackerParams, 'prevRoute' | 'tabName'>;
};

/** Opens the tracker for the selected person, or the form for their first reading. */
export function ProfileChoice({ route, origin, ...picker }: Props) {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  const oneAtATime = useOneAtATime();
  const summary = useTrackerSummary();
  // Serves as both the prompt's visibility and the person it is about, so the two cannot disagree.
  const [unmeasured, setUnmeasured] = useState<TrackedPerson>();
  const hide = () => setUnmeasured(undefined);

  const addRecord = (selectedProfile: TrackedPerson, isNewRecord: boolean) =>
    open('BSLRecord', { ...origin, selectedProfile, isNewRecord, onQuitNavigation: route });

  // `isStillOpen` is asked again after the waits, so a slow answer does not navigate once it says
  // no. If a request fails, the error is logged and no screen opens.
  const choose = (member: TrackedPerson) =>
    oneAtATime(async (isStillOpen) => {
      const { data } = await getBloodSugarDataByUser(profile?.uuid, isFamilyMember(member), member.id);
      if (!isStillOpen()) return;
      if (data.bloodSugar) {
        // The visit is noted before the summary is refreshed, and the tracker opens only after
        // both have finished.
        await summary.noteVisit(member);
        await summary.refresh();
        if (isStillOpen()) open('BSLTracking', { ...origin, selectedProfile: member });
      } else if (getNoBloodSugarRecordsStatus(profile)) addRecord(member, false);
      else setUnmeasured(member);
    }).catch(logs('It is not known whether this person has readings.'));

  return (
    <>
      <MemberPicker
        {...picker}
        onMemberSelect={(member) => choose(asTracked(member))}
        onClickAddMember={() => open('BSLAddProfile', origin)}
      />
      <ExitAlert
        isVisible={!!unmeasured}
        titleText={translate('bloodsugarlevel', 'exit_modal_title')}
        descriptionText={translate('bloodsugarlevel', 'exit_modal_description')}
        showSecondaryBtn={false}
        primaryButtonText={translate('bloodsugarlevel', 'label_add')}
        onPressPrimaryButton={() => {
          // `hide` clears the state for the next render only; `unmeasured` in this handler still
          // holds the person for the form.
          hide();
          if (unmeasured) addRecord(unmeasured, true);
        }}
        onPressClose={hide}
        onPressBackdrop={hide}
      />
    </>
  );
}
