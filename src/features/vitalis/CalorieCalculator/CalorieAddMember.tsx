import type { StaticScreenProps } from '@react-navigation/native';
import { memberSavedMessage } from '@/features/vitalis/Assessments/getToastMessages';
import { NewMember } from '@/features/vitalis/Assessments/NewMember';
import type { Origin } from '@/features/vitalis/Assessments/selectedProfile';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

/** `routeData` holds the member picker's parameters. */
type Props = StaticScreenProps<{ routeData?: Origin } | undefined>;

export default function CalorieAddMember({ route }: Props) {
  const { translate } = useLocalization();
  return (
    <NewMember
      onSaved={(selectedProfile) =>
        open('CalorieJourney', {
          ...route.params?.routeData,
          selectedProfile,
          successMessage: memberSavedMessage(translate),
        })
      }
    />
  );
}
