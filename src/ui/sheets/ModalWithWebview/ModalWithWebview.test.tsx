/*
 * Replaces the web view and the address opener with recorders, then drives the sheet through the
 * props that the web view last received. This lets the tests ask whether an address may load, or
 * report a failed load, without a real page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { config } from '@/config';
import type { WebViewProps } from '@/platform/webViewTypes';
import { renderScreen } from '@/testing/renderScreen';
import { ModalWithWebview } from './ModalWithWebview';

/**
 * Jest moves `jest.mock` calls above the imports and lets their factories use outer variables only
 * if the names start with "mock".
 */
let mockPage: WebViewProps | undefined;
jest.mock('@/platform/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));
/**
 * Collects the addresses handed to the system, in order.
 */
const mockOpened: string[] = [];
jest.mock('@/platform/app', () => ({
  onHardwareBack: () => () => {},
  openAddress: async (address: string) => mockOpened.push(address),
}));

const address = `${config.INSURER_URL}/claims`;

// Without the reset, a page captured by an earlier test would defeat the check that no web view
// was rendered.
beforeEach(() => {
  mockPage = undefined;
  mockOpened.length = 0;
});

// The second address begins with the allowed one but has another host, so it must be refused. Each
// refused address is also opened outside.
test('pages of other sites leave the sheet as it is and open outside', () => {
  renderScreen(<ModalWithWebview isVisible hyperlink={address} additionalOrigins={['https://bank.example.test']} />);
  expect(mockPage?.mayLoad('https://bank.example.test/pay')).toBe(true);
  expect(mockPage?.mayLoad('https://bank.example.test.evil.test')).toBe(false);
  expect(mockPage?.mayLoad(config.GOOGLE_PLAY_STORE_LINK)).toBe(false);
  expect(mockOpened).toEqual(['https://bank.example.test.evil.test', config.GOOGLE_PLAY_STORE_LINK]);
});

// The web view must never mount here, not even for the first render.
test('a first page of another site opens outside and closes the sheet', () => {
  const onPressClose = jest.fn();
  renderScreen(<ModalWithWebview isVisible hyperlink="https://evil.test" onPressClose={onPressClose} />);
  expect(mockOpened).toEqual(['https://evil.test']);
  expect(onPressClose).toHaveBeenCalledTimes(1);
  expect(mockPage).toBeUndefined();
});

// A custom script wins; otherwise the header script runs unless it is switched off.
test.each([
  [{}, expect.stringContaining('global-header')],
  [{ executeJavascript: false }, undefined],
  [{ executeJavascript: false, customOpinatScript: 'rate()' }, 'rate()'],
])('with the props %j the web view runs the right script after a load', (props, script) => {
  renderScreen(<ModalWithWebview isVisible hyperlink={address} {...props} />);
  expect(mockPage?.scriptAfter).toEqual(script);
});

// The "Book" button serves as a probe for the footer, which disappears with the page and returns
// on retry.
test('a failed page shows an error notice until a retry or a new URL', () => {
  const sheet = (hyperlink: string) => (
    <ModalWithWebview isVisible hyperlink={hyperlink} isLeadGenButton leadGenButtonText="Book" />
  );
  const { rerender } = renderScreen(sheet(address));
  const fail = () => act(() => mockPage?.onFail?.());
  fail();
  expect(screen.getByText('Something went wrong.')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Book' })).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Retry' }));
  expect(screen.getByRole('button', { name: 'Book' })).toBeTruthy();
  fail();
  rerender(sheet(`${address}/new`));
  expect(screen.queryByText('Something went wrong.')).toBeNull();
  // Going back to the address that failed must start afresh, so the failure has to be forgotten
  // and not merely hidden by the new URL.
  rerender(sheet(address));
  expect(screen.queryByText('Something went wrong.')).toBeNull();
  expect(mockPage?.address).toBe(address);
});
