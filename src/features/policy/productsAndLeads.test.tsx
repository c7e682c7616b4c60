/*
 * Runs the lead, upgrade, questionnaire and product pages against a fake HTTP client and checks
 * what they show and which screen they open. GET requests are answered at once from `bodies`,
 * while any other request stays pending in `save` until the test settles it. The send helpers take
 * a page up to that point, so a test can then leave the page, go back, or accept or fail the save,
 * and look at mockOpen or the toast.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import { type ReactElement, useEffect } from 'react';
import LeadGenForm from '@/features/policy/LeadGen/LeadGenForm';
import UpgradeMembership from '@/features/policy/LeadGen/UpgradeMembership';
import ProductRecommendationJourney from '@/features/policy/ProductRecommendation/ProductRecommendationJourney';
import ProductDetails from '@/features/policy/ProductRepository/ProductDetails';
import { axiosPrivate } from '@/services/httpClient';
import { useAuth } from '@/state/AuthProvider';
import { renderScreen } from '@/testing/renderScreen';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';

const mockOpen = jest.fn();
jest.mock('@/platform/WebView', () => ({ WebView: () => null }));
// Jest hoists this above the imports, so the factory can run before mockOpen is set; the arrow
// function reads it only when a page navigates. It forwards the route alone, which is why recorded
// calls have the form [route] without params.
jest.mock('@/state/navigation', () => ({ open: (route: string) => mockOpen(route) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
let mockBack: () => void;
jest.mock('@/state/hooks/useBackKey', () => ({
  useBackKey(onBack: () => void) {
    mockBack = onBack;
  },
}));

const options = (...texts: string[]) => ({ answer: texts.map((answer) => ({ id: answer, answer })) });
/** Response bodies by the end of the URL's path. */
let bodies: Record<string, unknown>;
/** The save that is waiting for its response. */
let save: { resolve: (response: object) => void; reject: (failure: unknown) => void };

beforeEach(() => {
  mockOpen.mockClear();
  // Rebuilt for each test, because some tests replace an entry. The regions repeat a name and
  // include null: press('Sylhet') fails on two matches, so the lead tests also need the page to
  // list it once.
  bodies = {
    regions: { regions: ['Sylhet', null, 'Sylhet'] },
    'get-product-questions': { data: [options('Single'), options('Pension'), options('Accidents')] },
    'get-product-keywords': { data: ['A', 'B', 'C'].map((keyword) => ({ id: keyword, keyword })) },
  };
  jest.spyOn(axiosPrivate, 'request').mockImplementation(({ method, url = '' }) => {
    // The pattern keeps the last segment of the path: "a/regions?x=1" gives "regions". A path with
    // no entry gets an undefined body.
    if (method === 'GET') return Promise.resolve({ status: 200, data: bodies[url.replace(/^.*\/|\?.*/g, '')] });
    return new Promise((resolve, reject) => {
      save = { resolve, reject };
    });
  });
});
afterEach(() => act(OrvantaToast.onPress));

function SignedIn({ children }: { children: ReactElement }) {
  const { profile, setProfile } = useAuth();
  useEffect(() => {
    setProfile({ uuid: 'U1', firstName: 'Amina', primaryContactNumber: '+8801711000002', dateOfBirth: '15/06/1990' });
  }, []);
  return profile ? children : null;
}
const show = (page: ReactElement) => renderScreen(<SignedIn>{page}</SignedIn>);
const route = { params: undefined };
async function press(name: string | RegExp, role = 'button') {
  const control = await screen.findByRole(role, { name });
  await act(async () => void fireEvent.press(control));
}
const accept = () => act(async () => save.resolve({ status: 200, data: { status: true } }));

async function sendLead() {
  show(<LeadGenForm route={route} />);
  await press(/Location/);
  await press('Sylhet');
  await press('Submit');
}
async function sendUpgrade() {
  show(<UpgradeMembership route={route} />);
  fireEvent.changeText(await screen.findByLabelText(/Policy Number/i), '10000003');
  await press('Next');
  await press('Submit');
}
async function sendAnswers() {
  show(<ProductRecommendationJourney route={route} />);
  for (const [name, role] of Object.entries({ Single: 'radio', Pension: 'checkbox', Accidents: 'radio' })) {
    await press(name, role);
    await press('Next');
  }
  for (const name of ['A', 'B', 'C']) await press(name, 'checkbox');
  await press("Let's start the analysis");
}

test.each([
  ['LeadGenFeedBack', sendLead],
  ['UpgradeMembershipFeedback', sendUpgrade],
  ['RuleBasedLoader', sendAnswers],
])('%s opens after the save, unless the form was left meanwhile', async (next, send) => {
  await send();
  // The save is accepted after the page is gone, so nothing may open. The second half then sends a
  // new save and accepts it with the page still there.
  screen.unmount();
  await accept();
  expect(mockOpen).not.toHaveBeenCalled();

  await send();
  await accept();
  expect(mockOpen.mock.calls).toEqual([[next]]);
});

test('the questionnaire does not continue if the user went back during the save', async () => {
  await sendAnswers();
  // The page stays mounted here, so it is the back handler, not an unmount, that must cancel the
  // continuation.
  act(() => mockBack());
  await accept();
  expect(mockOpen).not.toHaveBeenCalled();
});

const offline = () => save.reject(new AxiosError('Network Error'));
// In the last case the request itself succeeds, but `status` is the string 'true' and not the
// boolean that `accept` sends, so it must not count as saved.
test.each([
  ['a lead without a connection', sendLead, offline, /check your connection/],
  ['a server error for a lead', sendLead, () => save.reject({ response: { status: 500 } }), /saved. Please try again/],
  ['answers without a connection', sendAnswers, offline, /check your connection/],
  [
    'answers that the server does not confirm',
    sendAnswers,
    () => save.resolve({ data: { status: 'true' } }),
    /saved. Please try again/,
  ],
])('%s: a toast says that nothing was saved', async (_, send, fail, toast) => {
  await send();
  await act(async () => fail());
  expect(screen.getByText(toast, { includeHiddenElements: true })).toBeTruthy();
  expect(mockOpen).not.toHaveBeenCalled();
});

test.each([[null], [{ answer: null }]])(
  'a first question of %j shows no options, nor those of the next',
  async (first) => {
    // If the page skipped the unusable entry, it would show Pension's options instead of the empty
    // state.
    bodies['get-product-questions'] = { data: [first, options('Pension')] };
    show(<ProductRecommendationJourney route={route} />);
    expect(await screen.findByText('Nothing here yet')).toBeTruthy();
  },
);

test.each([[''], [{}], [{ data: null }]])(
  'product details of %j replace the placeholders with a retry button',
  async (body) => {
    bodies['get-product-detail'] = body;
    show(<ProductDetails route={{ params: { productId: 1 } }} />);
    await screen.findByText('This could not be loaded');
    // The fake client looks up `bodies` at each request, so the new reply must be in place before
    // the retry is pressed. Riders and suggestions have no entry, and findByText above needs a
    // single match, so they may not show an error of their own.
    bodies['get-product-detail'] = { data: { title: 'Hospital Care', premium: null, allBenefits: null } };
    await press('Try again');
    expect(screen.getByText('Hospital Care')).toBeTruthy();
    expect(screen.getByRole('button', { name: 'Back' })).toBeTruthy();
  },
);
