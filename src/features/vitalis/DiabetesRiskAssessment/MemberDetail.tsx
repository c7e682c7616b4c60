import type { StaticScreenProps } from '@react-navigation/native';
import { NewMember } from '@/features/vitalis/Assessments/NewMember';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

type Props = StaticScreenProps<{ prevRoute?: string; tabName?: string } | undefined>;

export default function MemberDetail({ route }: Props) {
  const { translate } = useLocalization();
  const { profile } = useAuth();
  return (
    <NewMember
      quitTexts={{
        title: translate('diabetesriskassessment', 'quit_modal_header'),
        description: translate('diabetesriskassessment', 'quit_modal_description'),
        button: translate('diabetesriskassessment', 'quit_modal_button'),
      }}
      onSaved={({ id, dateOfBirth }) =>
        open('FamilyMemeberAssessment', {
          dateOfBirth,
          membership: profile?.membership,
          associateId: id,
          myself: false,
          ...route.params,
        })
      }
    />
  );
}
