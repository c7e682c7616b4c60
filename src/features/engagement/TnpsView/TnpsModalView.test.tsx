import { act, fireEvent, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { askForReview } from '@/platform/storeReview';
import { getShowTnpsCheck, getTnpsData, saveTnpsData } from '@/services/requests/ratings';
import { useAuth } from '@/state/AuthProvider';
import { type TnpsFeature, TnpsPopupProvider, useTnpsPopup } from '@/state/TnpsPopupProvider';
import { renderScreen } from '@/testing/renderScreen';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { TnpsModalView } from './TnpsModalView';

jest.mock('@/services/requests/ratings');
jest.mock('@/platform/storeReview', () => ({ askForReview: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const answer = (data: unknown) => ({ data: { success: true, data } }) as never;
const pile = (id: number) => ({ id, pileName: `Chip ${id}`, pileNameBn: `চিপ ${id}` });
const bands = [
  {
    ratingStart: 1,
    ratingEnd: 3,
    question: 'What went wrong?',
    questionBn: 'কী সমস্যা?',
    feedbackPile: [pile(1), pile(2)],
  },
  { ratingStart: 3, ratingEnd: 5, question: 'What was good?', questionBn: 'কী ভালো?', feedbackPile: [pile(3)] },
];

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest
    .mocked(getShowTnpsCheck)
    .mockResolvedValue(answer({ showTnps: true, primaryQuestion: 'How?', primaryQuestionBn: 'কেমন?' }));
  jest.mocked(getTnpsData).mockResolvedValue(answer(bands));
  jest.mocked(saveTnpsData).mockResolvedValue(answer({}));
});
afterEach(() => {
  act(() => OrvantaToast.onPress());
  jest.useRealTimers();
});

let popup: ReturnType<typeof useTnpsPopup>;
async function show(language = 'en', feature: TnpsFeature = 'BASIC_INFO') {
  function Page() {
    popup = useTnpsPopup();
    const { profile, setProfile } = useAuth();
    useEffect(() => setProfile({ uuid: 'U1' }), []);
    return profile && <TnpsModalView />;
  }
  renderScreen(
    <TnpsPopupProvider>
      <Page />
    </TnpsPopupProvider>,
    { language },
  );
  await act(async () => popup.setTnpsPopup(feature));
}
const rate = (stars: string) => act(async () => fireEvent.press(screen.getByRole('radio', { name: stars })));
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never));
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

test('a rating is required, the stars select the question, and both are sent', async () => {
  await show();
  await press('Submit');
  expect(screen.getByText('The field is required')).toBeTruthy();
  expect(saveTnpsData).not.toHaveBeenCalled();

  await rate('5 stars');
  expect(screen.getByText('What was good?')).toBeTruthy();
  await rate('3 stars');
  expect(screen.getByText('What went wrong?')).toBeTruthy();
  fireEvent.press(screen.getByRole('radio', { name: 'Chip 2' }));
  const comment = screen.getByLabelText('Any thoughts to share? (optional)');
  fireEvent.changeText(comment, 'k'.repeat(500));
  fireEvent.changeText(comment, 'k'.repeat(501));
  expect(screen.getByText('Character limit exceeded!')).toBeTruthy();
  expect(screen.getByText('500/500')).toBeTruthy();
  await press('Submit');
  const body = { uuid: 'U1', feature: 'BASIC_INFO', rating: 3, feedbackDescription: 'k'.repeat(500), pileIds: [2] };
  expect(jest.mocked(saveTnpsData).mock.calls).toEqual([[body]]);

  expect(screen.getByText('Your feedback is important to us. Thank you for your rating.')).toBeTruthy();
  await pass(3000);
  await pass(300);
  expect(screen.queryByText('How?')).toBeNull();
  expect([popup.isTnpsPopup, jest.mocked(askForReview).mock.calls]).toEqual([false, []]);
});

test('five stars open the store review even if the save fails, and the save can be retried', async () => {
  await show('bd');
  expect(screen.getByText('কেমন?')).toBeTruthy();
  await rate('৫ তারা');
  jest.mocked(saveTnpsData).mockRejectedValueOnce(new Error('offline'));
  await press('জমা দিন');
  expect(screen.getByText(/^এটি সেভ করা যায়নি/)).toBeTruthy();
  await pass(2000);
  expect(askForReview).toHaveBeenCalledTimes(1);
  expect(screen.queryByText(/^Thank you/)).toBeNull();
  await press('জমা দিন');
  expect(jest.mocked(saveTnpsData).mock.lastCall?.[0].pileIds).toEqual([null]);
  await press('Done');
  await pass(300);
  expect(screen.queryByText('কেমন?')).toBeNull();
});

test('a late response for an earlier star rating is ignored', async () => {
  await show();
  let tell = (_answer: never) => {};
  jest.mocked(getTnpsData).mockReturnValueOnce(new Promise((resolve) => (tell = resolve)));
  await rate('1 star');
  await rate('5 stars');
  await act(async () => tell(answer([{ ...bands[0], question: 'Too late' }])));
  expect(screen.getByText('What was good?')).toBeTruthy();
});

test('a user who is not due for a rating sees no sheet', async () => {
  jest.mocked(getShowTnpsCheck).mockResolvedValue(answer({ showTnps: false, primaryQuestion: 'How?' }));
  await show();
  expect(screen.queryByText('How?')).toBeNull();
});

test('a save that succeeds after the sheet was closed opens no thank-you sheet', async () => {
  await show();
  let respond = (_answer: never) => {};
  jest.mocked(saveTnpsData).mockReturnValueOnce(new Promise((resolve) => (respond = resolve)));
  await rate('3 stars');
  await press('Submit');
  await press('Close');
  await act(async () => respond(answer({})));
  expect(screen.queryByText(/Thank you/)).toBeNull();
});
