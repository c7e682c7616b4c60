/*
 * Renders the landing page with a real auth provider and toast, while navigation, the web view and
 * two requests are mocked. Each test signs in a member with chosen past visits, presses cards by
 * their title, and then checks the recorded navigation, the last web view props or the visible
 * text.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { LinearGradient } from 'expo-linear-gradient';
import type { UserProfile } from '@/base/profile';
import type { WebViewProps } from '@/platform/webViewTypes';
import { axiosPrivate } from '@/services/httpClient';
import { useAuth } from '@/state/AuthProvider';
import { renderScreen } from '@/testing/renderScreen';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import LandingPageVitalis from './LandingPageVitalis';

const mockOpened = jest.fn();
// Both ways of navigating feed one recorder. The wrapper looks up `mockOpened` only when called,
// because the factory can run before that constant is initialised.
jest.mock('@/state/navigation', () => {
  const open = (...target: unknown[]) => mockOpened(...target);
  return { open, openByName: open };
});
/**
 * Holds the props of the latest web view render; undefined means that no page was shown since the
 * reset in `beforeEach`.
 */
let mockPage: WebViewProps | undefined;
jest.mock('@/platform/WebView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));
jest.mock('@/services/requests/homeDashboard', () => ({ getVisitedIcons: async () => ({ data: {} }) }));
jest.mock('@/services/requests/userActivity', () => ({ getUserActivityClick: async () => ({}) }));

const card = (url: string, title: string, colorCode: string[] | null = null) => ({ id: url, title, colorCode, url });
/**
 * The url doubles as the card's key. "gone" matches no rule, and its colour list contains one
 * invalid entry for the stripe test.
 */
const Basic = [
  card('medicine_cost_calculator', 'Costs'),
  card('free_video_consultation', 'Doctor'),
  card('specialist_consultation', 'Specialist'),
  card('gone', 'Gone', ['#ff0000', '#00ff00', 'no colour', '#0000ff']),
];

beforeEach(() => {
  mockOpened.mockClear();
  mockPage = undefined;
  jest.spyOn(axiosPrivate, 'request').mockResolvedValue({ data: { membership: { Basic, Standard: null } } });
});

afterEach(OrvantaToast.onPress);

/**
 * `Page` captures the auth context while rendering, so the profile can be set afterwards through
 * the real provider. Each argument becomes a visited category; the Premium tier lets visited
 * consultations skip the upgrade screen.
 */
async function show(...visits: string[]) {
  let auth: ReturnType<typeof useAuth> | undefined;
  function Page() {
    auth = useAuth();
    return (
      <>
        <LandingPageVitalis />
        <ToastPopup />
      </>
    );
  }
  renderScreen(<Page />);
  const userActivityDetails = visits.map((categoryName) => ({ categoryName, subCategories: '', visited: true }));
  const profile: UserProfile = { uuid: 'U1', membershipType: 'Premium', userActivityDetails };
  await act(async () => auth?.setProfile(profile));
}
const press = async (name: string | RegExp) =>
  act(async () => void fireEvent.press(screen.getByRole('button', { name })));

// Without a Health Mart visit the card leads to the splash screen; with one it opens the web page.
// The first screen is unmounted before the second render, so that "Costs" matches one button. The
// notice appears after a short timer, hence `waitFor`.
test('the cost calculator opens over the health mart, which shows the emptied-cart notice when it closes', async () => {
  await show();
  await press('Costs');
  expect(mockOpened).toHaveBeenCalledWith('HealthMartSplash', {});
  expect(mockPage).toBeUndefined();
  screen.unmount();

  await show('Health Mart');
  await press('Costs');
  expect(mockPage?.address).toMatch('onlinepay');
  await press('Close');
  await waitFor(() => expect(screen.getByText(/cart items have been cleared/)).toBeTruthy());
});

// Pressing the unknown card first shows that it neither navigates nor blocks the next press.
// Navigation must stay untouched until "Continue" accepts the consent.
test('a previously used consultation opens the patient picker after the consent', async () => {
  await show('Free Doctor Consultation');
  await press('Gone');
  await press('Doctor');
  expect(mockOpened).not.toHaveBeenCalled();
  await press('Continue');
  expect(mockOpened.mock.calls).toEqual([['DoctorSelectMember', { title: 'video', prevRouteFreeDoctor: 'dashboard' }]]);
});

test("the booking page runs the script that hides the partner's menu", async () => {
  await show('Specialist Consultation');
  await press('Specialist');
  await press('Continue');
  expect(mockPage?.scriptBefore).toContain('jss2');
});

// Four colours go in, and the three valid ones must come out in their original order.
test("a card's stripe uses all of its valid colours", async () => {
  await show();
  const stripes = screen.UNSAFE_getAllByType(LinearGradient).map(({ props }) => props.colors);
  expect(stripes).toContainEqual(['#ff0000', '#00ff00', '#0000ff']);
});
