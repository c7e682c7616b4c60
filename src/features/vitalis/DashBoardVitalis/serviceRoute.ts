import type { UserProfile } from '@/base/profile';
import { doctorRoute, memberOf, specialistRoute } from '@/features/shared/EntryRules/getRes';
import { lifeCardRoute } from '@/features/shared/EntryRules/places';
import type { RouteName } from '@/state/navigation';

/**
 * A pathway service's route, by its English name. Uses the purchased tier, not an elevated one; consultations treat all
 * tiers below Premium alike.
 */
export async function serviceRoute(
  name: string,
  profile: UserProfile | null | undefined,
): Promise<RouteName | undefined> {
  const flags = memberOf(profile);
  const member = { ...flags, tier: flags.checkMemberShipType ? 'premium' : 'basic' };
  if (name === 'Free Doctor Consultation via chat, call and video call') return doctorRoute(member);
  if (name === 'Specialist Consultation via appointment booking') return specialistRoute(member);
  if (name === 'Life Card') return lifeCardRoute(profile);
  return undefined;
}
