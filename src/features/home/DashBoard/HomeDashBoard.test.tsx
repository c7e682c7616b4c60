import { act, fireEvent, screen, waitFor, waitForElementToBeRemoved } from '@testing-library/react-native';
import { emit, listen } from '@/base/events';
import type { UserProfile } from '@/base/profile';
import { announceUserChange } from '@/base/userChange';
import { keyValueStore } from '@/platform/keyValueStore';
import { mayNotify } from '@/platform/localNotifications';
import type { useAuth } from '@/state/AuthProvider';
import { liveSandbox } from '@/testing/liveSandbox';

jest.mock('@/platform/phone', () => jest.requireActual('@/platform/phone.web'));
jest.mock('@/platform/WebView', () => ({ WebView: () => null }));
jest.mock('@/platform/push', () => jest.requireActual('@/platform/push.web'));
jest.mock('@/platform/localNotifications', () => ({ mayNotify: jest.fn(), createChannel: async () => {} }));
let mockFocus = true;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockFocus,
}));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let auth: ReturnType<typeof useAuth>;
const amina: UserProfile = { uuid: '7a2d3b20-7b3e-11ee-8c99-0242ac120002', policyNumber: '10000003' };
const registrations = async () => (await sandbox.sent()).filter(({ path }) => path.endsWith('/register-device'));

async function start(profile?: UserProfile) {
  const { default: HomeDashBoard } = await import('./HomeDashBoard');
  const { renderScreen } = await import('@/testing/renderScreen');
  const { useAuth: useSignedIn } = await import('@/state/AuthProvider');
  function Page() {
    auth = useSignedIn();
    return <HomeDashBoard route={{ key: 'Home', name: 'Home' }} />;
  }
  renderScreen(<Page />);
  await act(async () => auth.setProfile(profile));
}

beforeAll(async () => {
  sandbox = await liveSandbox();
  const { secureStore } = await import('@/platform/secureStore');
  const { signedInStore } = await import('../../../../sandbox/sessions');
  await secureStore.set('@Token', signedInStore('amina@example.test')['secure:@Token']);
  await secureStore.set('@Issuer', 'PING');
});
afterAll(async () => {
  const { serverCache } = await import('@/state/serverCache');
  serverCache.clear(); // its garbage collection timers would run for minutes
  sandbox.close();
});
beforeEach(async () => {
  await sandbox.reset();
  mockFocus = true;
  jest.mocked(mayNotify).mockResolvedValue(true);
  await keyValueStore.set('isPromoBanner', 'true');
  await keyValueStore.removeMany(['@policyData', 'isPushNotificationAllowed', 'pushNotificationProfile']);
});

test('a phone is registered for push once, and registration is retried after a failure', async () => {
  jest.mocked(mayNotify).mockResolvedValueOnce(false);
  await start(amina);
  await waitFor(async () => expect(await keyValueStore.get('isPushNotificationAllowed')).toBe('false'));
  expect(await registrations()).toEqual([]);
  for (let change = 0; change < 2; change++) await act(async () => auth.setProfile({ ...amina }));
  await waitFor(async () => expect(await keyValueStore.get('pushNotificationProfile')).toBe(`"${amina.uuid}"`));
  expect(await registrations()).toHaveLength(1);
});

test('a policy that is open over the home tab stays selected', async () => {
  const chosen = () => keyValueStore.get('@policyData');
  mockFocus = false;
  await start(amina);
  await waitFor(async () => expect(await chosen()).toBe('{"policyNumber":"10000003"}'));
  await keyValueStore.set('@policyData', '{"policyNumber":"2"}');
  await act(async () => auth.setProfile({ ...amina }));
  expect(await chosen()).toBe('{"policyNumber":"2"}');
  mockFocus = true;
  await act(async () => auth.setProfile({ ...amina }));
  await waitFor(async () => expect(await chosen()).toBe('{"policyNumber":"10000003"}'));
});

test('a failed reload after a change clears the cards and keeps the other lists', async () => {
  await start(amina);
  await screen.findByText(/How do you feel today/);
  await screen.findByText('What’s New (4)');
  await sandbox.stubResponse({ method: 'GET', path: '/home-dashboard/*', status: 500, body: {} });
  await act(async () => emit('refreshNotificationList'));
  await waitForElementToBeRemoved(() => screen.queryByText(/How do you feel today/));
  await act(async () => auth.setProfile({ ...amina }));
  expect(screen.getByText('What’s New (4)')).toBeTruthy();
});

test('pull to refresh requests a profile that failed to load at startup', async () => {
  await start();
  const asked = jest.fn();
  const stop = listen('refreshProfile', asked);
  fireEvent.scroll(screen.getByText('My Services'), { nativeEvent: { contentOffset: { y: -40 } } });
  await waitFor(() => expect(asked).toHaveBeenCalledTimes(1), { timeout: 4000 });
  stop();
});

test.each(['nullLeaves', 'nullLists', 'listsAsObjects', 'nullItems', 'noContent', 'empty'] as const)(
  'malformed responses (%s) leave no section loading or in its error state',
  async (spoil) => {
    await sandbox.stubResponse({ method: 'GET', path: '*', spoil });
    const { Skeleton } = await import('@/ui/feedback/Skeleton');
    await start(amina); // she has no tier here
    await waitFor(() => expect(screen.UNSAFE_queryAllByType(Skeleton)).toHaveLength(0));
    expect(screen.queryByText(/could not be loaded|NaN|null|undefined|Invalid Date/)).toBeNull();
  },
);

test('a profile change reloads every section, and a logout reloads none', async () => {
  const news = async () => (await sandbox.sent()).filter(({ path }) => path.endsWith('/whats-new'));
  await start(amina);
  await screen.findByText('What’s New (4)');
  await act(async () => auth.setProfile({ ...amina }));
  await waitFor(async () => expect(await news()).toHaveLength(2));

  const { axiosPrivate } = await import('@/services/httpClient');
  const request = jest.spyOn(axiosPrivate, 'request');
  await act(async () => announceUserChange());
  expect(auth.profile).toBeUndefined();
  expect(request).not.toHaveBeenCalled();
  request.mockRestore();
});
