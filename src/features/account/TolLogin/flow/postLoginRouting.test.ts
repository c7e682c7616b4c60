import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import type { KeyValueKey } from '@/platform/storageKeys';
import { liveSandbox } from '@/testing/liveSandbox';

const mockOpened = jest.fn();
jest.mock('@/state/navigation', () => ({
  openByName: (...args: unknown[]) => mockOpened(...args),
  isRegistered: () => true,
}));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
let navigateToPostLoginPage: typeof import('./postLoginRouting').navigateToPostLoginPage;
beforeAll(async () => {
  sandbox = await liveSandbox();
  ({ navigateToPostLoginPage } = await import('./postLoginRouting'));
});
afterAll(() => sandbox.close());

/** As issuers write it: URL-safe and without padding. */
const token = (user: object) => `x.${Buffer.from(JSON.stringify(user)).toString('base64url')}.x`;
const visited = '@isOnBoardingQuestionnaireVisited';

test.each([
  ['no question answered yet', {}, { progressInfo: { numberOfQuestionAnswered: '0' } }, 'SplashOnboardQuest'],
  [
    'no question answered, intro already seen',
    { 'OnboardQuest@Intro': 'x' },
    { progressInfo: { numberOfQuestionAnswered: 0 } },
    'OnboardQuest',
  ],
  ['three questions answered', {}, { progressInfo: { numberOfQuestionAnswered: 3 } }, 'Home'],
  ['a response without progress', {}, {}, 'Home'],
  ['answered on this phone', { [visited]: 'true' }, { progressInfo: { numberOfQuestionAnswered: 0 } }, 'Home'],
  ['the progress request fails', {}, undefined, 'Home'],
])('opens the right screen after login: %s', async (_case, entries, progress, route) => {
  await sandbox.reset();
  mockOpened.mockClear();
  await keyValueStore.removeMany([...(await keyValueStore.keys())]);
  for (const [key, value] of Object.entries(entries)) await keyValueStore.set(key as KeyValueKey, value);
  await secureStore.set('@Token', token({ orvInternalReferenceID: 'u?>~1' }));
  await sandbox.stubResponse({
    method: 'GET',
    path: '/customer-onboarding/v1/u*1/notification-info',
    status: progress ? 200 : 500,
    body: progress ?? {},
  });
  await sandbox.stubResponse({ method: 'GET', path: '/customer-onboarding/v1/questionnaires', status: 200, body: {} });
  const setLoading = jest.fn();

  await navigateToPostLoginPage({ setLoading }, { access_token: 'a' });

  const questionnaire = { answeredQuestions: [], questions: [], resumeJourney: 0 };
  expect(mockOpened.mock.calls).toEqual([[route, { ...(route !== 'Home' && questionnaire), access_token: 'a' }]]);
  expect(setLoading).toHaveBeenLastCalledWith(false);
  expect(await keyValueStore.get('@isAppIntroDone')).toBe(route === 'Home' ? 'true' : null);
});
