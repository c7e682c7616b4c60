import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { UserProfile } from '../../../base/profile';
import type { WebViewProps } from '../../../platform/webViewTypes';
import { getVitalisCarePathways } from '../../../services/requests/carePathways';
import { useAuth } from '../../../state/AuthProvider';
import { renderScreen } from '../../../testing/renderScreen';
import { OrvantaToast } from '../../../ui/OrvantaToast/OrvantaToast';
import { ToastPopup } from '../../../ui/ToastPopup/ToastPopup';
import LandingPageVitalis from './LandingPageVitalis';

const mockOpened = jest.fn();
jest.mock('../../../state/navigation', () => {
  const open = (...target: unknown[]) => mockOpened(...target);
  return { open, openByName: open };
});
let mockPage: string | undefined;
jest.mock('../../../platform/WebView', () => ({
  WebView: ({ address }: WebViewProps) => {
    mockPage = address;
    return null;
  },
}));
jest.mock('../../../services/requests/carePathways');
jest.mock('../../../services/requests/homeDashboard', () => ({ getVisitedIcons: async () => ({ data: {} }) }));
jest.mock('../../../services/requests/userActivity', () => ({ getUserActivityClick: async () => ({}) }));

const card = (url: string, title: string) => ({ id: url, title, titleInBd: title, colorCode: [], url });
const Basic = [
  card('medicine_cost_calculator', 'Costs'),
  card('free_video_consultation', 'Doctor'),
  card('gone', 'Gone'),
];

beforeEach(() => {
  mockOpened.mockClear();
  mockPage = undefined;
  jest.mocked(getVitalisCarePathways).mockResolvedValue({ data: { membership: { Basic } } } as never);
});

afterEach(OrvantaToast.onPress);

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

test('the cost calculator opens behind the health mart, which tells on closing that the cart is gone', async () => {
  await show();
  await press('Costs');
  expect(mockOpened).toHaveBeenCalledWith('HealthMartSplash', {});
  expect(mockPage).toBeUndefined();
  screen.unmount();

  await show('Health Mart');
  await press('Costs');
  expect(mockPage).toMatch('onlinepay');
  await press('Close');
  await waitFor(() => expect(screen.getByText(/cart items have been cleared/)).toBeTruthy());
});

test('after the consent a known consultation goes on with the choice of the patient', async () => {
  await show('Free Doctor Consultation');
  await press('Gone');
  await press('Doctor');
  expect(mockOpened).not.toHaveBeenCalled();
  await press('Continue');
  expect(mockOpened.mock.calls).toEqual([['DoctorSelectMember', { title: 'video', prevRouteFreeDoctor: 'dashboard' }]]);
});
