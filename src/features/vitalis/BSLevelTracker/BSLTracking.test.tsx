import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Rect } from 'react-native-svg';
import { open } from '@/state/navigation';
import { liveSandbox } from '@/testing/liveSandbox';
import { renderSignedIn } from '@/testing/renderSignedIn';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/state/navigation', () => ({ ...jest.requireActual('@/state/navigation'), open: jest.fn() }));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
beforeAll(async () => {
  sandbox = await liveSandbox();
});
afterAll(() => sandbox.close());
beforeEach(async () => {
  await sandbox.reset();
  jest.mocked(open).mockClear();
});
afterEach(() => act(() => OrvantaToast.onPress()));

const rahim = 'rahim.khan@example.test';
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const list = { method: 'GET', path: '*/blood-sugar-list/*', status: 200 };
const removal = { method: 'DELETE', path: '*/blood-sugar', status: 200 };
const reading = { id: 1, bloodSugarLevel: 5.6, recordedTime: '08:00 AM', takeMedicationTime: null };
const point = '08:00 AM, 5.6 mmol/L';

async function start() {
  const { default: BSLTracking } = await import('./BSLTracking');
  await renderSignedIn(<BSLTracking route={{ params: undefined }} />, rahim);
}
async function removeReading() {
  await press(point);
  await press('Remove');
  const confirm = screen.getAllByRole('button', { name: 'Remove' }).at(-1);
  if (confirm) fireEvent.press(confirm);
}

test.each([
  [{}, 'Try again'],
  [{ data: null, isPastRecordPresent: false }, 'No records in this period'],
  [{ data: [null, { ...reading, bloodSugarLevel: null }] }, 'No records in this period'],
])('a list response of %j shows "%s"', async (body, text) => {
  await sandbox.stubResponse({ ...list, body });
  await start();
  await screen.findByText(text);
});

test('a reading without an id stays on the chart, closed at first, and offers no removal', async () => {
  await sandbox.stubResponse({ ...list, body: { data: [{ ...reading, id: null }] } });
  await start();
  await screen.findByRole('button', { name: point });
  expect(screen.queryByText('5.6')).toBeNull();
  await press(point);
  await screen.findByText('5.6');
  expect(screen.queryByRole('button', { name: 'Remove' })).toBeNull();
});

test('a removed reading disappears from the chart and card, even if reloading the list fails', async () => {
  await sandbox.stubResponse({ ...list, body: { data: [reading] }, times: 1 });
  await sandbox.stubResponse({ ...removal, body: { isPastRecordPresent: true } });
  await start();
  await screen.findByRole('button', { name: point });
  await sandbox.stubResponse({ ...list, status: 500, body: {} });
  await removeReading();
  await screen.findByText('Try again');
  expect(screen.queryByRole('button', { name: point })).toBeNull();
  expect(screen.queryByText('5.6')).toBeNull();
});

test('an empty response to a removal shows an error toast', async () => {
  await sandbox.stubResponse({ ...list, body: { data: [reading] } });
  await sandbox.stubResponse({ ...removal, body: {} });
  await start();
  await removeReading();
  await screen.findByText('This could not be removed. Please try again.');
  expect(open).not.toHaveBeenCalled();
});

test('a bar spans its range, a single level renders as a sliver, and 0 to 0 renders nothing', async () => {
  const day = (bloodSugarLevelMin: number, bloodSugarLevelMax: number, index: number) => ({
    date: `0${index}/01/2024`,
    summary: { bloodSugarLevelMin, bloodSugarLevelMax },
  });
  const data = [day(0, 0, 1), day(4.6, 5.4, 2), day(5, 5, 3), day(4, 12, 4), { summary: null }];
  await sandbox.stubResponse({ ...list, path: '*/blood-sugar-list/weekly', body: { data } });
  await start();
  await press('Week');
  await screen.findByRole('button', { name: /4.6 - 5.4/ });
  const heights = screen.UNSAFE_getAllByType(Rect).map(({ props }) => props.height);
  const perLevel = heights.at(-1) / 8;
  expect(heights.map((height) => (height / perLevel).toFixed(2))).toEqual(['0.80', '0.25', '8.00']);
});

test('a relative without a relationship is not tracked as the user', async () => {
  const body = [{ id: 103, firstName: 'Rokeya', relationship: null }];
  await sandbox.stubResponse({ method: 'GET', path: '*/associate*', status: 200, body });
  const { default: BSLSelectProfile } = await import('./BSLSelectProfile');
  await renderSignedIn(<BSLSelectProfile route={{ params: undefined }} />, rahim);
  await press(/Rokeya/);
  await waitFor(() => expect(open).toHaveBeenCalledWith('BSLTracking', expect.anything()));
  const check = (await sandbox.sent()).find(({ path }) => path.endsWith('/blood-sugar'));
  expect(check?.query).toMatchObject({ associateId: '103' });
});

test('the intro screen continues after any successful response', async () => {
  await sandbox.stubResponse({ method: 'POST', path: '/user-activity/v1/save', status: 200, body: {} });
  const { default: BSLSplashScreen } = await import('./BSLSplashScreen');
  await renderSignedIn(<BSLSplashScreen route={{ params: undefined }} />, rahim);
  await press('Continue');
  await waitFor(() => expect(open).toHaveBeenCalledWith('BSLSelectProfile', undefined));
});
