import { act, fireEvent, screen } from '@testing-library/react-native';
import type { Reachability } from '@/platform/networkTypes';
import { secureStore } from '@/platform/secureStore';
import { CousomerPortalProvider, useCousomerPortal } from '@/state/CousomerPortalProvider';
import { CurrentRoutesProvider, useCurrentRoutes } from '@/state/CurrentRoutesProvider';
import { resetTo } from '@/state/navigation';
import { renderScreen } from '@/testing/renderScreen';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { NetworkAssistantProvider } from './NetworkAssistantProvider';

const mockNetwork = { state: {} as Reachability, listeners: new Set<(state: Reachability) => void>() };
jest.mock('@/platform/network', () => ({
  reachability: async () => mockNetwork.state,
  onReachability(listener: (state: Reachability) => void) {
    mockNetwork.listeners.add(listener);
    listener(mockNetwork.state);
    return () => mockNetwork.listeners.delete(listener);
  },
}));
jest.mock('@/state/navigation', () => ({ resetTo: jest.fn() }));

const online = { isConnected: true, isInternetReachable: true };
const offline = { isConnected: false, isInternetReachable: false };

let routes: ReturnType<typeof useCurrentRoutes>;
let portal: ReturnType<typeof useCousomerPortal>;
function Probe() {
  routes = useCurrentRoutes();
  portal = useCousomerPortal();
  return null;
}
const open = (route: string) => act(async () => routes.setCurrentRoutes(route));
const becomes = (state: Reachability) =>
  act(async () => {
    mockNetwork.state = state;
    for (const listener of [...mockNetwork.listeners]) listener(state);
  });
const sheet = () => screen.queryByText('No internet connection!');

beforeEach(async () => {
  jest.mocked(resetTo).mockClear();
  await secureStore.set('@Token', 'token');
  mockNetwork.state = online;
  renderScreen(
    <CousomerPortalProvider>
      <CurrentRoutesProvider>
        <NetworkAssistantProvider>
          <Probe />
        </NetworkAssistantProvider>
      </CurrentRoutesProvider>
    </CousomerPortalProvider>,
  );
  await act(async () => {});
});

afterEach(() => act(async () => OrvantaToast.onPress()));

test.each([
  ['Support', 'token', [['dashboard']]],
  ['PremiumCertificate', 'token', [['PolicyDashboard', { policyNumber: '10000001' }]]],
  ['loginScreen', '', []],
  ['DoctorChat', 'token', []],
])('navigates to the right screen when the connection returns on %s', async (route, token, places) => {
  await secureStore.set('@Token', token);
  await act(async () => portal.setPar('10000001'));
  await open(route);
  await becomes(offline);
  expect(await screen.findByText('No internet connection!')).toBeTruthy();
  await becomes(online);
  expect(jest.mocked(resetTo).mock.calls).toEqual(places);
});

test('shows no offline sheet on the first screen after launch, but recovers on the next screen', async () => {
  await becomes(offline);
  expect(sheet()).toBeNull();
  await becomes(online);
  expect(resetTo).not.toHaveBeenCalled();
  await open('Profile');
  expect(resetTo).toHaveBeenCalledWith('dashboard');
});

test('a network without internet or an unknown network state shows no offline sheet', async () => {
  await open('Support');
  await becomes({ isConnected: true, isInternetReachable: false });
  await becomes({ isConnected: null, isInternetReachable: null });
  expect(sheet()).toBeNull();
  expect(resetTo).not.toHaveBeenCalled();
});

test('"Try Again" reports that there is still no connection', async () => {
  await open('Support');
  await becomes(offline);
  fireEvent.press(await screen.findByRole('button', { name: 'Try Again' }));
  expect(await screen.findByText('No Internet Connection Yet !')).toBeTruthy();
});
