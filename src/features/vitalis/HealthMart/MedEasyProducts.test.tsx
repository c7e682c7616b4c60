/*
 * Renders the catalogue screen against mocked requests and checks two things: which product names
 * appear, and which `from`/`to` windows were requested. The helpers drive the screen as a user
 * would, by typing, pressing and reaching the end of the list.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { getProductsByCategory, type MedEasyProduct, searchMedicines } from '@/services/requests/healthMart';
import { setTitle } from '@/state/globalStore';
import { serverCache } from '@/state/serverCache';
import { renderScreen } from '@/testing/renderScreen';
import MedEasyProducts from './MedEasyProducts';

jest.mock('@/services/requests/healthMart');
jest.mock('@/state/navigation', () => ({ open: jest.fn() }));

/**
 * The name doubles as the id, so names must differ within a list. The fixed strength yields the "
 * (5 mg)" suffix by which `shown` finds products.
 */
const answer = (...names: string[]) => {
  const data = names.map(
    (name): MedEasyProduct => ({ id: name, medicine_name: name, strength: '5 mg', generic_name: '', unit_prices: [] }),
  );
  return { data: { success: true, data } } as never;
};
const windows = () => jest.mocked(getProductsByCategory).mock.calls.map(([{ from, to }]) => [from, to]);
const shown = () => screen.queryAllByText(/ \(5 mg\)$/).map(({ props }) => props.children.replace(' (5 mg)', ''));
const shows = (...names: string[]) => waitFor(() => expect(shown()).toEqual(names));
/**
 * Calls the list's prop directly, because no real scrolling happens in a test.
 */
const reachEnd = () => act(async () => screen.UNSAFE_getByType(FlatList).props.onEndReached());
const field = () => screen.getByLabelText('Search medicine, health products, etc.');
const type = (text: string) => fireEvent.changeText(field(), text);

// The default is set after the reset, which would otherwise remove it. Windows starting at 0 and
// 10 hold one product each, M0 and M10; from 20 on they are empty.
beforeEach(() => {
  serverCache.clear();
  jest.resetAllMocks();
  setTitle('');
  jest
    .mocked(getProductsByCategory)
    .mockImplementation(async ({ from }) => (from < 20 ? answer(`M${from}`) : answer()));
});

test('loads a category page by page until a page is empty', async () => {
  renderScreen(<MedEasyProducts />);
  await shows('M0');
  // Only the next request fails, so the window [10, 20] appears twice below.
  jest.mocked(getProductsByCategory).mockRejectedValueOnce(new Error('offline'));
  await reachEnd(); // a failed page is not skipped
  // Five more ends cause just two requests: the retry of [10, 20] and the empty [20, 30], after
  // which loading stops.
  for (let time = 0; time < 5; time++) await reachEnd();
  await shows('M0', 'M10');
  expect(windows()).toEqual([
    [0, 10],
    [10, 20],
    [10, 20],
    [20, 30],
  ]);
});

test('search is debounced, needs three letters, and shows the list again when cleared', async () => {
  // Keeps each search's resolver under its text, so that the test decides the order of the
  // answers.
  const answers: Record<string, (answer: never) => void> = {};
  jest.mocked(searchMedicines).mockImplementation((text) => new Promise((resolve) => (answers[text] = resolve)));
  renderScreen(<MedEasyProducts />);
  await shows('M0');
  for (const text of ['n', 'na', 'nap', 'napa']) type(text);
  await waitFor(() => expect(Object.keys(answers)).toEqual(['napa']));
  type('napro');
  fireEvent.press(screen.getByRole('button', { name: 'Search' }));
  await waitFor(() => expect(Object.keys(answers)).toEqual(['napa', 'napro']));
  // The newer search answers first; the late answer for "napa" must not replace its result.
  await act(async () => answers.napro?.(answer('Naproxen')));
  await act(async () => answers.napa?.(answer('Napa')));
  await shows('Naproxen');
  // Reaching the end of search results must not load another list page, hence the single window
  // expected below.
  await reachEnd();
  type('na');
  await shows('M0');
  expect(windows()).toHaveLength(1);
});

test('a search-only catalogue does not request the list', async () => {
  setTitle('Search');
  jest.mocked(searchMedicines).mockResolvedValue(answer('Naproxen'));
  renderScreen(<MedEasyProducts />);
  type('naproxen');
  await shows('Naproxen');
  type('na');
  await shows();
  expect(windows()).toEqual([]);
});
