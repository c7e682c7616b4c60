import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { secureStore } from '@/platform/secureStore';
import { liveSandbox } from '@/testing/liveSandbox';
import { renderScreen } from '@/testing/renderScreen';
import { OrvantaToast, useToasts } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { questions } from '../../../../sandbox/data/onboardingQuestions';
import { signedInStore } from '../../../../sandbox/sessions';
import type { OnboardingRouteParams } from './questionnaireFrontEnd';

jest.mock('@/state/hooks/useBackKey', () => ({ useBackKey: jest.fn() }));
const mockGoHome = jest.fn();
jest.mock('./goHome', () => ({ goHome: () => mockGoHome() }));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
beforeAll(async () => {
  sandbox = await liveSandbox();
  const session = signedInStore('karim@example.test');
  for (const key of ['@Token', '@RefreshToken', '@Issuer'] as const)
    await secureStore.set(key, session[`secure:${key}`]);
  require('@/state/serverCache').serverCache.setDefaultOptions({ queries: { gcTime: Infinity } });
}, 60_000);
beforeEach(() => {
  mockGoHome.mockClear();
  OrvantaToast.onPress();
  return sandbox.reset();
});
afterAll(() => {
  OrvantaToast.onPress();
  sandbox.close();
});

function show(params: OnboardingRouteParams) {
  const OnboardQuest: typeof import('./OnboardQuest').default = require('./OnboardQuest').default;
  renderScreen(<OnboardQuest route={{ params }} />);
}
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

test('while the save fails, a later question stays open, and the first one sends the answers and goes home', async () => {
  await sandbox.stubResponse({ method: 'POST', path: '/customer-onboarding/*', status: 500, body: {} });
  async function quit() {
    act(OrvantaToast.onPress);
    await press('Close');
    await press('Proceed');
    await waitFor(() => expect(useToasts.getState().toast?.text1).toBe('This could not be saved. Please try again.'));
  }
  show({ questions });
  await press('Female');
  await screen.findByText('Dhaka');
  await quit();
  expect(mockGoHome).not.toHaveBeenCalled();

  await press('Back');
  await quit();
  expect(mockGoHome).toHaveBeenCalledTimes(1);
  const saves = (await sandbox.sent()).filter(({ method }) => method === 'POST');
  expect(saves[1]?.body).toMatchObject({ questions: [{ id: 1, answers: [{ answer: 'Female' }] }] });
});

test('hospitals without a name are left out', async () => {
  const body = { hospitals: [null, { name: null }, { name: 'Square Hospital' }], totalNumberOfRecords: null };
  await sandbox.stubResponse({ method: 'GET', path: '/customer-onboarding/v1/general-hospitals', status: 200, body });
  show({ questions, resumeJourney: 4, answeredQuestions: [{ id: 3, answers: [{ id: 1, text: 'Career' }] }] });
  expect(await screen.findByText('Square Hospital')).toBeTruthy();
});
