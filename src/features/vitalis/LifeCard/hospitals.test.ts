import type { Hospital } from '@/services/requests/lifeCard';
import { foundHospitals } from './hospitals';

const hospital = (country: string, hospitalName?: string, address = ''): Hospital => ({
  id: `${country} ${hospitalName}`,
  country,
  hospitalName,
  address,
  isPastVisited: false,
  contactNumbers: [],
});
const hospitals = [
  hospital('Zerodavoze', 'shore Clinic', 'Dhaka'),
  hospital('Zerodavoze', 'Hill Clinic'),
  hospital('India', 'Palm Clinic', 'New Delhi'),
  hospital('Zerodavoze', undefined, '(opens in May) Dhaka'),
];

test.each([
  ['', ['India: Palm Clinic', 'Zerodavoze: ', 'Hill Clinic', 'shore Clinic']],
  ['DHA', ['Zerodavoze: ', 'shore Clinic']],
  ['delhi', ['India: Palm Clinic']],
  ['(', ['Zerodavoze: ']],
  ['clinic ', []],
])('searches names and addresses for "%s", grouped by country', (search, rows) => {
  const found = foundHospitals(hospitals, search);
  expect(found.map(({ heading, hospitalName = '' }) => `${heading ? `${heading}: ` : ''}${hospitalName}`)).toEqual(
    rows,
  );
});
