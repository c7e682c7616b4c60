import type { StaticScreenProps } from '@react-navigation/native';
import { useLocalization } from '../../../state/LocalizationProvider';
import { open } from '../../../state/navigation';
import { memberSavedMessage } from '../Assessments/getToastMessages';
import { NewMember } from '../Assessments/NewMember';
import type { Origin } from '../Assessments/selectedProfile';

/** `routeData` are the parameters of the member picker. */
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
