/*
 * Checks the grouping of cards and when the finished assessment is left out, comparing only names
 * and titles.
 */
import type { Cards, CarePathwayCard } from '@/services/requests/carePathways';
import { serviceGroups } from './serviceGroups';

const card = (title: string) => ({ title }) as CarePathwayCard;
const assessment = card('Daily Health Assessment');
/**
 * Two Basic titles differ only in case, which shows that the match is exact. Groups absent here
 * must still appear, empty.
 */
const answer = {
  membership: { Basic: [assessment, card('Daily health assessment')], Standard: [assessment] },
  typeOfService: { 'Health Tools': [assessment, card('BMI')], 'Doctor Services': [assessment] },
} as unknown as Cards;
const titles = (...[sorting, isAssessed]: [keyof Cards, boolean]) =>
  serviceGroups(answer, sorting, isAssessed).map(({ name, cards }) => [name, ...cards.map(({ title }) => title)]);

test('keeps empty groups, and drops a completed assessment from the free tools', () => {
  expect(titles('membership', true)).toEqual([
    ['Basic', 'Daily health assessment'],
    ['Standard', 'Daily Health Assessment'],
    ['Premium'],
  ]);
  expect(titles('typeOfService', true)).toEqual([
    ['Health Tools', 'BMI'],
    ['Doctor Services', 'Daily Health Assessment'],
    ['Health Mart'],
    ['Member Perks'],
  ]);
  // Three entries are the group's name plus both of its cards.
  expect(titles('typeOfService', false)[0]).toHaveLength(3);
});
