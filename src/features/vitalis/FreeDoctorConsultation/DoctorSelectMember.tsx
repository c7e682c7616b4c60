/*
 * Asks whom the consultation is for and passes the answer on to the symptoms list. The journey's
 * parameters travel along, and the chosen member's name, id and relationship are spread last, so
 * they replace those of an earlier choice.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { MemberPicker } from '@/features/vitalis/Assessments/MemberPicker';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { type ConsultationJourneyParams, modeOf } from './journey';

type Props = StaticScreenProps<ConsultationJourneyParams | undefined>;

/** The patient picker. */
export default function DoctorSelectMember({ route: { params } }: Props) {
  const { translate } = useLocalization();
  // The mode doubles as a translation key: its text replaces each `{title}` in the heading.
  // Without a mode the heading is empty, so no raw placeholder is shown.
  const mode = modeOf(params);
  return (
    <MemberPicker
      title={
        mode
          ? translate('freedoctorconsultation', 'select_title').replaceAll(
              '{title}',
              translate('freedoctorconsultation', mode),
            )
          : ''
      }
      onPressBack={goBack}
      onMemberSelect={({ firstName, lastName, id, relationship }) =>
        open('SymptomsList', { ...params, firstName, lastName, id, relationship })
      }
      onClickAddMember={() => open('DoctorAddMember')}
    />
  );
}
