import type { StaticScreenProps } from '@react-navigation/native';
import { open } from '@/state/navigation';
import { KnownMember } from './KnownMember';

type Props = StaticScreenProps<{ memberId?: number } | undefined>;

/** Adds a family member, or changes the one with `memberId`. */
export default function CreateOrUpdateMember({ route }: Props) {
  return (
    <KnownMember
      memberId={route.params?.memberId}
      onSaved={() => open('manageFamilyMembersListing', { refresh: true })}
      onQuit={() => open('manageFamilyMembersListing')}
    />
  );
}
