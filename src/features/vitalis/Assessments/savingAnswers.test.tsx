/*
 * Drives whole journeys against a sandbox server and checks what becomes of the answers when a
 * save fails, is slow, or outlives its screen. The save tests stub one response, press through the
 * questions, and then look at a toast, at the mocked `open` or at the signed-in user's profile.
 * Two further tests cover results that could end up with the wrong person: a relative without an
 * id, and the next user after a logout. The sandbox and the `open` mock are shared, so both are
 * cleaned before each test.
 */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';
import { listen } from '@/base/events';
import { open } from '@/state/navigation';
import { liveSandbox } from '@/testing/liveSandbox';
import { renderSignedIn } from '@/testing/renderSignedIn';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // `useResultParams` calls this hook, and the real one throws outside a navigator, as in the
  // `renderHook` test below.
  useIsFocused: () => true,
}));
// Navigation is recorded instead of carried out, so the question stays rendered after a successful
// save.
jest.mock('@/state/navigation', () => ({ ...jest.requireActual('@/state/navigation'), open: jest.fn() }));

let sandbox: Awaited<ReturnType<typeof liveSandbox>>;
beforeAll(async () => {
  sandbox = await liveSandbox();
});
afterAll(() => sandbox.close());
beforeEach(async () => {
  await sandbox.reset();
  // Recorded calls outlive a test; without this, a result opened earlier would fail the
  // `not.toHaveBeenCalled` checks.
  jest.mocked(open).mockClear();
});
// Closes a toast the test left behind, with the same call that `useSaveAnswers` makes before it
// sends.
afterEach(() => act(() => OrvantaToast.onPress()));

const rahim = 'rahim.khan@example.test';
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
const REFUSED = 'This could not be saved. Please try again.';
/**
 * Birth date, height and weight are filled in, so those questions can be passed with "Next" alone.
 */
const selectedProfile = { relationship: 'Myself', dateOfBirth: '30/06/1975', height: 5.5, weight: 70 };
const calorieSave = { method: 'POST', path: '*/calorie-calculator/save' };
/**
 * Polls the sandbox's log, so that a test goes on only once the request has really gone out.
 */
const hasSent = (end: string) =>
  waitFor(async () => expect((await sandbox.sent()).some(({ path }) => path.endsWith(end))).toBe(true));

async function startCalories(membershipType = 'Premium') {
  const { default: CalorieJourney } = await import('@/features/vitalis/CalorieCalculator/CalorieJourney');
  return renderSignedIn(<CalorieJourney route={{ params: { selectedProfile } }} />, rahim, { membershipType });
}
/**
 * Walks through the four steps: choosing a gender moves on by itself, "Next" twice accepts the
 * stored values, and the activity is submitted.
 */
async function calculate() {
  const page = await startCalories();
  for (const name of ['Male', 'Next', 'Next']) await press(name);
  fireEvent.press(screen.getByText('Professional athlete'));
  await press('Calculate Calorie');
  return page;
}

test.each([
  ['a success response without data', { status: 200, body: { success: true } }, REFUSED],
  ['a success response with null data', { status: 200, body: { success: true, data: null } }, REFUSED],
  ['a server error', { status: 500, body: {} }, REFUSED],
  ['no connection', { spoil: 'offline' as const }, /check your connection/],
])('after %s the last question stays open with a toast, and can be submitted again', async (_, answer, toast) => {
  // `times: 1` spoils the first request only, so the second press gets the sandbox's normal answer
  // and opens the result.
  await sandbox.stubResponse({ ...calorieSave, ...answer, times: 1 });
  await calculate();
  await screen.findByText(toast);
  // Checked after the toast has appeared, when the failed attempt is known to be over.
  expect(open).not.toHaveBeenCalled();
  await press('Calculate Calorie');
  await waitFor(() => expect(open).toHaveBeenCalledWith('CalorieAssessmentResult', expect.anything()));
});

test.each(['question', 'page'])(
  'a late response opens no result after the user left its %s, but reloads the lists',
  async (left) => {
    const refreshed = jest.fn();
    const stop = listen('refreshMyHealthList', refreshed);
    await sandbox.stubResponse({ ...calorieSave, hold: true });
    const page = await calculate();
    // `save` resets its "has left" flag when it starts, so the user must leave after the request
    // is out, not before.
    await hasSent('/calorie-calculator/save');
    if (left === 'page') page.leave();
    else await press('Back');
    await sandbox.release();
    // The refresh shows that the late response has been handled; checking `open` any earlier would
    // prove nothing.
    await waitFor(() => expect(refreshed).toHaveBeenCalled());
    stop();
    expect(open).not.toHaveBeenCalled();
  },
);

// The same 400 gives two messages: only members above Basic are told that their tier is the
// reason.
test.each([
  ['Basic', REFUSED],
  ['Premium', 'Only Basic Membership users can update date of birth.'],
])('a %s member whose date of birth is rejected sees "%s"', async (tier, toast) => {
  await sandbox.stubResponse({ method: 'PUT', path: '*/dateOfBirth', status: 400, body: {} });
  await startCalories(tier);
  await press('Male');
  // Ticks saving to the profile, which is what makes "Next" send the birth date.
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Next');
  await screen.findByText(toast);
});

test('a slow save to the profile does not overwrite changes made meanwhile', async () => {
  await sandbox.stubResponse({ method: 'PUT', path: '*/gender', hold: true });
  const { auth } = await startCalories();
  fireEvent.press(screen.getByRole('checkbox'));
  await press('Female');
  await hasSent('/gender');
  // Changes the weight while the gender request is held. The save must then merge into the current
  // profile; merging into the one from before the request would lose the 99.
  act(() => auth().setProfile((current) => ({ ...current, weight: 99 })));
  await sandbox.release();
  await screen.findByText('2 / 4');
  expect(auth().profile).toMatchObject({ gender: 'Female', weight: 99 });
});

test("a relative without an id is not assessed, as the result would be stored as the user's own", async () => {
  const { default: CardiacJourney } = await import('@/features/vitalis/CardiacAssestment/CardiacJourney');
  await renderSignedIn(<CardiacJourney route={{ params: { selectedProfile: { relationship: 'Father' } } }} />, rahim);
  // Wait for the screen's content first, as a question that has not rendered yet would also be
  // absent.
  await screen.findByText(/Ayesha/);
  expect(screen.queryByText(/date of birth/)).toBeNull();
});

test('a result that is open during a logout is not kept for the next user', async () => {
  const { LeadGenProvider, useLeadGen } = await import('@/state/LeadGenProvider');
  const { useResultParams } = await import('./useResultParams');
  const { announceUserChange } = await import('@/base/userChange');
  // Defined outside `useKept` to keep its identity: a new object on each render would run the
  // effect again and store the result after the logout.
  const params = { bmi: '31.20' };
  function useKept() {
    useResultParams('BmiResults', params);
    return useLeadGen().AssessData;
  }
  const { result } = renderHook(useKept, { wrapper: LeadGenProvider });
  expect(result.current).toEqual(params);
  // Makes the provider render again with the result still mounted, the moment at which it could be
  // stored anew.
  act(() => announceUserChange());
  expect(result.current).toEqual({});
});
