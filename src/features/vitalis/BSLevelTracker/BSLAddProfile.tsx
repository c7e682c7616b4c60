import type { StaticScreenProps } from '@react-navigation/native';
import type { SavedMember } from '@/features/account/ManageFamilyMembers/useSaveMember';
import { NewMember } from '@/features/vitalis/Assessments/NewMember';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { openTracker } from './openTracker';
import { useTrackerSummary } from './useTrackerSummary';

type Props = StaticScreenProps<{ prevRoute?: string; tabName?: string } | undefined>;

export default function BSLAddProfile({ route }: Props) {
  const oneAtATime = useOneAtATime();
  const summary = useTrackerSummary();

  const track = (selectedProfile: SavedMember) =>
    oneAtATime(async (isStillOpen) => {
      await summary.noteVisit(selectedProfile);
      await summary.refresh();
      if (!isStillOpen()) return;
      openTracker({
        ...route.params,
        selectedProfile,
        successMessage: 'Your family member has been saved to **Manage Family Members.**',
      });
    });
  return <NewMember quitTexts={false} onSaved={track} />;
}
