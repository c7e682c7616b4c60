import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import type { UserProfile } from '@/base/profile';
import { useAuth } from '@/state/AuthProvider';
import { renderScreen } from '@/testing/renderScreen';
import AIBasedLoader from './AIBasedLoader';

let mockProducts: Promise<unknown>;
const mockOpened: string[] = [];
jest.mock('@/services/requests/products', () => ({ getProducts: () => mockProducts }));
jest.mock('@/services/requests/homeDashboard', () => ({
  getMyHealth: async () => ({ data: { healthInformation: [] } }),
}));
jest.mock('@/state/navigation', () => ({ open: (route: string) => mockOpened.push(route) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

function SignedIn({ profile }: { profile: UserProfile }) {
  const { setProfile } = useAuth();
  useEffect(() => setProfile(profile), []);
  return <AIBasedLoader />;
}

beforeEach(() => {
  mockOpened.length = 0;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/** Advances the timers in steps, so that the screen renders in between. */
async function pass(ms: number) {
  for (let left = ms; left > 0; left -= 100) await act(() => jest.advanceTimersByTimeAsync(100));
}

const after = (ms: number, answer: unknown) => new Promise((resolve) => setTimeout(() => resolve(answer), ms));
const list = { data: { data: [] } };
const measured = { gender: 'Male', height: 5.5, weight: 70 };

// The timer restarts when more facts arrive, after 3 s, and with the products, 5 s after their response.
test.each<[string, UserProfile, () => Promise<unknown>, number]>([
  ['the products load quickly', measured, () => after(500, list), 8.5],
  ['the products fail to load', measured, () => Promise.reject(), 9],
  ['the products fail to load and the profile has few facts', { gender: 'Male' }, () => Promise.reject(), 6],
  ['the products load slowly', measured, () => after(4500, list), 9],
])('%s: the results open once', async (_, profile, products, seconds) => {
  mockProducts = products();
  renderScreen(<SignedIn profile={profile} />);
  await pass(seconds * 1000 - 200);
  expect(mockOpened).toEqual([]);
  await pass(400);
  expect(mockOpened).toEqual(['FinalAIRecommendations']);
  await pass(12_000);
  expect(mockOpened).toHaveLength(1);
});
