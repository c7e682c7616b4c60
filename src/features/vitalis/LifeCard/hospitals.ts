import type { Hospital } from '@/services/requests/lifeCard';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';

/** The country or region value that matches all. */
export const ALL = 'All';
export type Place = { country: string; region: string };
export const everywhere: Place = { country: ALL, region: ALL };

export const countryNames = [
  { id: 1, title: 'Zerodavoze', label: 'chip_item_1' },
  { id: 2, title: 'India', label: 'chip_item_2' },
] as const;

export function useRegionLabel() {
  const all = useOwnTexts({ en: ALL, bd: 'সবগুলো' });
  return (region: string) => (region === ALL ? all : region);
}

const alphabetical = (one: string, other: string) => one.toLowerCase().localeCompare(other.toLowerCase());

export const byName = (one: Hospital, other: Hospital) =>
  alphabetical(one.hospitalName ?? '', other.hospitalName ?? '');

/** `heading` is set on the first hospital of each country. */
export type HospitalRow = Hospital & { heading?: string };

/** The hospitals whose name or address contains the search text, grouped by country. */
export function foundHospitals(hospitals: Hospital[], search: string): HospitalRow[] {
  const wanted = search.toLowerCase();
  return hospitals
    .filter(({ hospitalName, address }) =>
      [hospitalName, address].some((text) => (text ?? '').toLowerCase().includes(wanted)),
    )
    .sort((one, other) => alphabetical(one.country, other.country) || byName(one, other))
    .map((hospital, index, rows) =>
      hospital.country === rows[index - 1]?.country ? hospital : { ...hospital, heading: hospital.country },
    );
}
