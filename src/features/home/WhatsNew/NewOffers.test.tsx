import { act, fireEvent, screen } from '@testing-library/react-native';
import { config } from '@/config';
import type { WebViewProps } from '@/platform/webViewTypes';
import { renderScreen } from '@/testing/renderScreen';
import NewOffers from './NewOffers';

let mockPage: WebViewProps | undefined;
jest.mock('@/platform/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));
const mockOpened: unknown[] = [];
jest.mock('@/platform/app', () => ({
  onHardwareBack: () => () => {},
  openAddress: async (address: string) => mockOpened.push(address),
}));
jest.mock('@/state/navigation', () => ({ open: (...target: unknown[]) => mockOpened.push(target) }));

const site = config.INSURER_URL;
const item = { id: 1, name: 'Tax', image: '', summary: 'Tax help', summaryInBd: 'কর', link: { url: site } };
const show = (params: object) => renderScreen(<NewOffers route={{ key: '', name: '', params } as never} />);
function isOpen() {
  act(() => jest.advanceTimersByTime(300)); // a closed sheet slides out
  return screen.queryByRole('button', { name: 'Close' }) !== null;
}

beforeEach(() => {
  mockPage = undefined;
  mockOpened.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the page stays open while the web view reports its own URL; any other URL opens externally, once', () => {
  show({ data: [item] });
  fireEvent.press(screen.getByRole('button', { name: 'Tax help' }));
  const { onNavigate } = mockPage as WebViewProps;
  act(() => ['about:blank', `${site}/`, `${site}#top`].forEach((url) => void onNavigate?.({ url })));
  expect(isOpen()).toBe(true);
  act(() => [1, 2].forEach(() => void onNavigate?.({ url: `${site}/next` })));
  expect(isOpen()).toBe(false);
  expect(mockOpened).toEqual([`${site}/next`]);
});

test('a link to an unknown site opens externally and closes the page', () => {
  show({ showModal: true, url: site });
  act(() => void mockPage?.mayLoad('https://tax.example.test'));
  expect(isOpen()).toBe(false);
  expect(mockOpened).toEqual(['https://tax.example.test']);
});

test('only items that are flagged for it offer a consultation', () => {
  const consultation = { name: 'Book a free insurance consultation' };
  show({ data: [item, { ...item, id: 2, summary: 'More cover', isButtonAvailable: true }] });
  fireEvent.press(screen.getByRole('button', { name: 'Tax help' }));
  expect(isOpen()).toBe(true);
  expect(screen.queryByRole('button', consultation)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(isOpen()).toBe(false);

  fireEvent.press(screen.getByRole('button', { name: 'More cover' }));
  fireEvent.press(screen.getByRole('button', consultation));
  expect(mockOpened).toEqual([['LeadGenForm', { membership: 'Premium' }]]);
});
