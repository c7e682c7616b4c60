import type { HealthEntry, WaterCardItem } from '@/features/vitalis/MyHealth/waterCard';
import type { HealthInformationItem } from '@/services/requests/homeDashboard';

/** Inserts today's water card before the programme's introduction, which comes last. */
export function withWaterCard(list: HealthInformationItem[] = [], water?: WaterCardItem | null): HealthEntry[] {
  if (!water) return list;
  const programme = list.findIndex(({ name }) => name === 'What is Vitalis?');
  const place = programme < 0 ? Math.max(list.length - 1, 0) : programme;
  return [...list.slice(0, place), water, ...list.slice(place)];
}
