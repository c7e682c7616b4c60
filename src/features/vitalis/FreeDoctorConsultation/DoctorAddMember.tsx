import type { StaticScreenProps } from '@react-navigation/native';
import { goBack } from '../../../state/navigation';
import { KnownMember } from '../../account/ManageFamilyMembers/KnownMember';

type Props = StaticScreenProps<{ memberId?: number } | undefined>;

/** Adds a family member on the way to a doctor. The choice of the patient, which lies below, then lists the new one too. */
export default function DoctorAddMember({ route }: Props) {
  return (
    <KnownMember memberId={route.params?.memberId} defaultButtonName={false} onQuit={goBack} onSaved={() => goBack()} />
  );
}
