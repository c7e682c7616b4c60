import { act, fireEvent, screen } from '@testing-library/react-native';
import type { OfferBannerClick, OfferBannerItem } from '@/services/requests/homeDashboard';
import { renderScreen } from '@/testing/renderScreen';
import { OfferBanner } from './OfferBanner';

const mockClicks: OfferBannerClick[] = [];
let mockConsultNow = true;
jest.mock('@/services/requests/homeDashboard', () => ({
  getOfferBannerClick: async (click: OfferBannerClick) => {
    mockClicks.push(click);
    return { data: { data: { consultNow: mockConsultNow } } };
  },
}));
jest.mock('@/services/requests/policies', () => ({ getOfferAgentInfo: () => new Promise(() => {}) }));
jest.mock('@/platform/WebView', () => ({ WebView: () => null }));
const mockOpened: string[] = [];
jest.mock('@/platform/app', () => ({
  onHardwareBack: () => () => {},
  openAddress: async (address: string) => mockOpened.push(address),
}));
jest.mock('@/state/navigation', () => ({ openByName: (name: string) => mockOpened.push(name) }));

const offer = (navigationType: string, more = {}) =>
  ({ id: 7, image: '', navigationType, navigation: 'MyHealth', url: 'about:offer', ...more }) as OfferBannerItem;
const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never);
const consultations = () => mockClicks.map(({ isClickConsultNow }) => isClickConsultNow);

beforeEach(() => {
  mockClicks.length = 0;
  mockOpened.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test.each([
  ['FEATURE', ['MyHealth'], []],
  ['EXTERNAL', ['about:offer'], [false]],
  ['feature', [], []],
])('a banner of type %s opens %j and records the clicks %j', async (kind, opened, clicks) => {
  renderScreen(<OfferBanner data={offer(kind)} />);
  await act(async () => press('An offer for you'));
  expect(mockOpened).toEqual(opened);
  expect(consultations()).toEqual(clicks);
});

describe('a visit to an offer page is reported', () => {
  beforeEach(() => {
    renderScreen(<OfferBanner data={offer('INTERNAL')} />);
    press('An offer for you');
  });
  const leave = () => act(async () => press('Close'));
  async function consult() {
    await act(async () => press('Consult Now'));
    press('Close');
    act(() => jest.advanceTimersByTime(300)); // the agent's sheet slides out
  }

  test('once, when the page is closed', async () => {
    await leave();
    expect(mockClicks).toEqual([{ offerBannerId: 7, uuid: undefined, isClickBanner: true, isClickConsultNow: false }]);
  });

  test('never, when the backdrop is pressed', async () => {
    await act(async () => fireEvent.press(screen.getByTestId('customModal-backdrop-btn')));
    expect(mockClicks).toEqual([]);
  });

  test.each([
    [true, [true]],
    [false, [true, false]],
  ])('after a consultation request (accepted: %j), with the consultation flags %j', async (isTaken, clicks) => {
    mockConsultNow = isTaken;
    await consult();
    await leave();
    expect(consultations()).toEqual(clicks);
  });
});
