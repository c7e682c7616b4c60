/*
 * Sorts the server's cards into a fixed set of named groups, so the headings do not depend on the
 * response.
 */
import type { Cards, CarePathwayCard } from '@/services/requests/carePathways';

/**
 * The English names are also the response's keys, and their order here is the display order.
 */
const groups = {
  membership: { Basic: 'প্রাথমিক', Standard: 'স্ট্যান্ডার্ড', Premium: 'প্রিমিয়াম' },
  typeOfService: {
    'Health Tools': 'হেলথ টুল',
    'Doctor Services': 'ডাক্তার সেবা',
    'Health Mart': 'হেল্থ মার্ট',
    'Member Perks': 'মেম্বার ভাতা',
  },
};

export type Sorting = keyof typeof groups;
export type ServiceGroup = { name: string; nameInBd: string; cards: CarePathwayCard[] };

/** All groups for a sorting, including empty ones. */
export function serviceGroups(response: Cards, sorting: Sorting, isAssessed: boolean) {
  // A missing grouping or group becomes an empty list.
  const lists: Partial<Record<string, CarePathwayCard[]>> = response[sorting] ?? {};
  return Object.entries(groups[sorting]).map(([name, nameInBd]): ServiceGroup => {
    const cards = lists[name] ?? [];
    // Only these two groups lose the finished assessment; elsewhere it stays.
    const hidesAssessment = isAssessed && (name === 'Basic' || name === 'Health Tools');
    return {
      name,
      nameInBd,
      cards: hidesAssessment ? cards.filter(({ title }) => title !== 'Daily Health Assessment') : cards,
    };
  });
}
