/*
 * Tests the survey from the requesting event to the store review, against a sandbox server and
 * with the web view mocked. `ask` mounts the host with a signed-in profile and then emits the
 * event. The mocked web view stores its props in mockPage, through which a test plays the page and
 * sends its messages. The server, the review mock and mockPage are shared, so they are reset
 * before each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { emit, type OpinatScreenEvent } from '@/base/events';
import { askForReview } from '@/platform/storeReview';
import type { WebViewProps } from '@/platform/webViewTypes';
import { liveSandbox } from '@/testing/liveSandbox';

jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'sha256' },
  // Node computes the real digest in place of the native module.
  digestStringAsync: async (algorithm: string, text: string) =>
    jest.requireActual('node:crypto').createHash(algorithm).update(text).digest('hex'),
}));
jest.mock('@/platform/storeReview', () => ({ askForReview: jest.fn() }));
/**
 * The name has to start with "mock": Jest hoists jest.mock calls and lets their factories refer
 * only to outer variables named so.
 */
let mockPage: WebViewProps | undefined;
jest.mock('@/platform/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let survey: OpinatScreenEvent;
beforeAll(async () => {
  sandbox = await liveSandbox();
  const { BmiCalculatorUrl: uri, BmiCalculatorWaveId: waveId } = await import('@/services/surveyLinks');
  survey = { uri, waveId, title: 'Rate BMI Calculator', showOpinat: true };
});
afterAll(() => sandbox.close());
beforeEach(async () => {
  await sandbox.reset();
  jest.mocked(askForReview).mockClear();
  mockPage = undefined;
});

async function ask(event = survey) {
  const { OpinatHost } = await import('./OpinatHost');
  const { renderScreen } = await import('@/testing/renderScreen');
  const { useAuth } = await import('@/state/AuthProvider');
  function SignedIn() {
    const { setProfile } = useAuth();
    // The space and the "&" are there to show in the address that both values are encoded.
    useEffect(() => setProfile({ uuid: 'U 1', firstName: 'Amina & Co' }), []);
    return <OpinatHost />;
  }
  renderScreen(<SignedIn />);
  // Emitted after rendering, because the host starts to listen in an effect and would miss an
  // earlier event.
  await act(async () => emit('refreshOpinatScreen', event));
}
const checks = async () => (await sandbox.sent()).filter(({ path }) => path === '/survey/frequency');
const close = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));

// The last star counts, so 3 then 5 leads to a review. In the second row "submit" is not a rating
// and leaves the 3 in place. Leaving by the backdrop skips the review even after a 5.
test.each([
  [['3', '5'], close, 1],
  [['5', '3', 'submit'], close, 0],
  [['5'], () => fireEvent.press(screen.getByTestId('customModal-backdrop-btn')), 0],
])(
  'the ratings %j request a store review only for five stars, when the user closes the survey',
  async (stars, leave, reviews) => {
    await ask();
    await screen.findByText('Rate BMI Calculator');
    expect(mockPage?.address).toMatch(/&idm=en&idm=en&nombre=Amina%20%26%20Co&codi_intern=U%201$/);
    for (const star of stars) mockPage?.onMessage?.(star);
    leave();
    expect(askForReview).toHaveBeenCalledTimes(reviews);
    await waitFor(() => expect(screen.queryByText('Rate BMI Calculator')).toBeNull());
  },
);

// The second body is an object, whereas the declining one is JSON in a string. A failed request
// counts as a refusal too.
test.each([
  ['declines', 200, JSON.stringify({ status: 'KO' })],
  ['responds in an unexpected format', 200, { status: 'OK' }],
  ['fails', 500, {}],
])('no survey shows when the vendor %s', async (_how, status, body) => {
  await sandbox.stubResponse({ method: 'POST', path: '/survey/frequency', status, body });
  await ask();
  await waitFor(async () => expect(await checks()).toHaveLength(1));
  // An absence cannot be awaited, so this gives the answer time to reach the component before the
  // check.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(mockPage).toBeUndefined();
});

test('no survey is requested without a wave id', async () => {
  // The host turns the missing wave id into an empty string, at which the survey's effect returns
  // before any request.
  await ask({ ...survey, waveId: undefined });
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(await checks()).toEqual([]);
});
