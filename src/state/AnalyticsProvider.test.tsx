/*
 * Checks that a click keeps the page it happened on when the route changes before its report is
 * finished.
 */
import { renderHook } from '@testing-library/react-native';
import { setCurrentRouteName } from '@/base/routeState';
import { sendExperienceEvent } from '@/platform/analytics';
import { AnalyticsProvider, useAnalytics } from './AnalyticsProvider';

jest.mock('@/platform/analytics', () => ({ sendExperienceEvent: jest.fn(async () => {}) }));
// Without a profile the provider uses the tier "basic".
jest.mock('./AuthProvider', () => ({ useAuth: () => ({}) }));

test('a click that opens the next page is reported for the page that it happened on', async () => {
  const { current: analytics } = renderHook(useAnalytics, { wrapper: AnalyticsProvider }).result;
  setCurrentRouteName('loginScreen');
  // The promise is awaited only after the route has changed, so the test passes only if the click
  // reads its page synchronously.
  const click = analytics.linkClick('Register');
  analytics.setxdmRoute('registrationPolicyCheck', 'loginScreen');
  await click;
  expect(jest.mocked(sendExperienceEvent).mock.lastCall?.[0]).toMatchObject({
    _orvantaglobal: { pageInfo: { ctaName: 'tolmar:login:enter email/policy:register' } },
  });
});
