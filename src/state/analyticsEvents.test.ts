import { linkClickEvent, pageViewEvent } from './analyticsEvents';

const pagesOf = (route: string, previous: string, tier = 'basic') => {
  const info = pageViewEvent(route, previous, tier)?._orvantaglobal.pageInfo;
  return info && [info.pageName, info.previousPage];
};

test.each([
  ['registrationOTP', 'registrationPersonalPolicy', 'registration:enter otp', 'registration ip:enter policy number'],
  ['registrationPersonalPolicy', 'registrationOTP', 'registration ip:enter policy number', 'registration:enter otp'],
  ['registrationOTP', 'AddPolicy', 'login:otp', 'AddPolicy'],
  ['Home', 'NotificationDetails', 'welcome:premium', 'NotificationDetails'],
])('%s after %s is tracked as "%s"', (route, previous, page, previousPage) => {
  expect(pagesOf(route, previous, 'premium')).toEqual([`tolmar:${page}`, `tolmar:${previousPage}`]);
});

test('a route without an analytics name is not tracked', () => {
  expect(['NotificationDetails', 'constructor'].map((route) => pagesOf(route, 'Home'))).toEqual([undefined, undefined]);
});

test('a click reports its page and target, unless the screen overrides them', () => {
  const step = { route: 'loginScreen', previousRoute: 'AppLaunch' };
  const click = { name: 'Log In', ctaName: '', type: 'other', counters: {}, extra: {} };
  const infoOf = (change: object) => linkClickEvent(step, 'basic', { ...click, ...change })._orvantaglobal.pageInfo;
  expect(infoOf({}).ctaName).toBe('tolmar:login:enter email/policy:log in');
  expect(infoOf({ ctaName: 'Log', extra: { region: 'Dhaka' } })).toMatchObject({ ctaName: 'Log', region: 'Dhaka' });
});
