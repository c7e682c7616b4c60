/*
 * Renders the care pathway screen against a mocked HTTP client to check how it copes with gaps in
 * the server's data: null lists and entries still show, while a response it cannot use ends in the
 * error state.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { axiosPrivate } from '@/services/httpClient';
import { renderScreen } from '@/testing/renderScreen';
import DashBoardVitalis from './DashBoardVitalis';

jest.mock('@/platform/WebView', () => ({ WebView: () => null }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Unfocused, the screen does not register itself as the exit.
  useIsFocused: () => false,
}));
jest.mock('@/state/AuthProvider', () => ({
  ...jest.requireActual('@/state/AuthProvider'),
  useAuth: () => ({ profile: { uuid: 'U1', membershipType: 'Basic' } }),
}));

/**
 * Each request resolves to the same data, so one object has to hold both carePathways and
 * viewDetails.
 */
function show(data: object) {
  jest.spyOn(axiosPrivate, 'request').mockResolvedValue({ data });
  renderScreen(<DashBoardVitalis route={{ params: undefined }} />);
}

test('null lists and entries do not break the pages, and each plan keeps its own tier', async () => {
  const plans = [{ title: 'Savings', image: null, detailList: null }];
  // The first membershipType entry is read as Premium and is null here, so 'Savings' can only come
  // from the Standard plans.
  show({
    carePathways: { about: { title: 'About', pathways: null }, PreventionEarlyDiagnosis: { title: null, tier: null } },
    viewDetails: { membershipType: [null, { title: 'Standard plans', planLimit: [{ plans }, null] }] },
  });
  await screen.findByRole('heading', { name: 'About' });
  fireEvent.press(screen.getByRole('button', { name: 'Next pathway' }));
  fireEvent.press(screen.getByRole('link', { name: /View Details.*Standard/ }));
  expect(await screen.findByText('Savings')).toBeTruthy();
});

test.each([[{}], [{ carePathways: { OngoingCare: { tier: [{ name: 'Basic', services: null }] } } }]])(
  'a pathways response of %j shows the error state',
  async (data) => {
    show(data);
    expect(await screen.findByText('This could not be loaded')).toBeTruthy();
  },
);
