import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { emit, listen } from '@/base/events';
import type { UserProfile } from '@/base/profile';
import { whileBusy } from '@/base/whileBusy';
import { type FamilyMember, getMembers } from '@/services/requests/profile';
import { useAuth } from '../AuthProvider';
import { useSetLoading } from '../LoaderProvider';

/** The user, or one of the family. */
export type Member = Partial<Omit<FamilyMember, 'id'>> & Omit<UserProfile, keyof FamilyMember> & { id?: number };

/** The user as one of the family. */
export const myself = (profile: UserProfile | null | undefined) =>
  ({ ...profile, membership: profile?.membershipType, relationship: 'Myself' }) as Member;

/** Whom a health tool can be used for: first the user as "Myself", then the family. */
export function useFamilyMembers(isLoadedAtOnce = false) {
  const { profile } = useAuth();
  const setLoading = useSetLoading();
  const [members, setMembers] = useState<Member[]>([]);
  const [hasFailed, setHasFailed] = useState(false);
  const latest = useRef(0);

  const load = useEffectEvent(async () => {
    const uuid = profile?.uuid;
    if (!uuid) return;
    const turn = ++latest.current;
    const request = () => getMembers(uuid).catch(() => undefined);
    // An existing list refreshes without the loader, which belongs to the form that is still saving.
    const response = await (members.length ? request() : whileBusy(setLoading, request));
    if (turn !== latest.current) return; // a member was saved meanwhile
    if (response) setMembers([myself(profile), ...response.data]); // on failure the current list stays
    setHasFailed(!response);
  });

  useEffect(() => {
    if (isLoadedAtOnce) void load();
    return listen('refreshMemberList', () => void load());
  }, [isLoadedAtOnce, profile?.uuid]);

  return { members, setMembers, hasFailed, refreshMemberList: () => emit('refreshMemberList') };
}
