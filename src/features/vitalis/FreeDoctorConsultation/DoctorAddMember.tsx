import type { StaticScreenProps } from '@react-navigation/native';
import { KnownMember } from '@/features/account/ManageFamilyMembers/KnownMember';
import { goBack } from '@/state/navigation';

type Props = StaticScreenProps<{ memberId?: number } | undefined>;

/** Adds a family member during a consultation. The patient picker below it in the stack then lists the new member. */
export default function DoctorAddMember({ route }: Props) {
  return (
    <KnownMember memberId={route.params?.memberId} defaultButtonName={false} onQuit={goBack} onSaved={() => goBack()} />
  );
}
