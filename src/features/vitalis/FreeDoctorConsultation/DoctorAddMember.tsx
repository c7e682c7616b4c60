import type { StaticScreenProps } from '@react-navigation/native';
import { KnownMember } from '@/features/account/ManageFamilyMembers/KnownMember';
import { goBack } from '@/state/navigation';

type Props = StaticScreenProps<{ memberId?: number } | undefined>;

/** Adds a family member on the way to a doctor. The choice of the patient, which lies below, then lists the new one too. */
export default function DoctorAddMember({ route }: Props) {
  return (
    <KnownMember memberId={route.params?.memberId} defaultButtonName={false} onQuit={goBack} onSaved={() => goBack()} />
  );
}
