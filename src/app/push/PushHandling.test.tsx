/*
 * Runs `PushHandling` and the background listeners against a simulated phone, from an incoming
 * message or tap to the screen that opens. Messages and presses enter through `phone`, and the
 * results are read from the mocked `open`, the key-value store, the popup flag and the phone's
 * notifications. The water reminder tests use a real reminder row and a shifted date to check that
 * pending notifications are filled up again. Stored values and the phone's state outlast a single
 * test, so the hooks reset them and the order of the tests matters.
 */
import { act, waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/keyValueStore';
import { backgroundListeners, listeners, pending } from '@/platform/phone.web';
import { secureStore } from '@/platform/secureStore';
import { createReminderTimeTable, saveUserReminderInfo, updateUserReminderInfo } from '@/services/databases/reminder';
import * as topUp from '@/services/reminders/topUp';
import { waterReminderTriggerNotification } from '@/services/reminders/water';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { PopupProvider, usePopup } from '@/state/PopupProvider';
import { renderScreen } from '@/testing/renderScreen';
import { keepReminding, listenInBackground } from './background';
import { PushHandling } from './PushHandling';

// Uses the browser's simulated phone.
jest.mock('@/platform/phone', () => jest.requireActual('@/platform/phone.web'));
jest.mock('@/platform/localNotifications', () => jest.requireActual('@/platform/localNotifications.web'));
jest.mock('@/platform/app', () => jest.requireActual('@/platform/app.web'));
jest.mock('@/platform/push', () => jest.requireActual('@/platform/push.web'));
// `isReady` returns true, so `follow` does not wait for the first screen before it calls `open`.
jest.mock('@/state/navigation', () => ({ open: jest.fn(), navigation: { isReady: () => true } }));

const { phone } = window;
let popup: ReturnType<typeof usePopup>;
let localization: ReturnType<typeof useLocalization>;
/**
 * Hands the latest context values to the tests, which run outside the component tree.
 */
function Probe() {
  popup = usePopup();
  localization = useLocalization();
  return null;
}
const start = (language?: string) =>
  renderScreen(
    <PopupProvider>
      <PushHandling />
      <Probe />
    </PopupProvider>,
    { language },
  );
/**
 * Gives storage reads, dynamic imports and state updates 20 ms of real time to finish. It also
 * works in the water reminder tests, because their fake clock leaves `setTimeout` alone.
 */
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));
const held = async () => [
  await keyValueStore.get('membership-upgrade-success'),
  await keyValueStore.get('@PolicyNotification'),
];

const offer = { type: 'TYPE_GENERAL_OFFER', uuid: 'n1', category: 'CAT_OTHERS' };
/**
 * The two ids differ on purpose: `profileUuid` is the one stored for the home tab, not the
 * notification's `uuid`.
 */
const upgrade = { type: 'TYPE_MEMBERSHIP_UPGRADE_SUCCESSFUL', uuid: 'n2', profileUuid: 'U1' };
const notice = { type: 'TYPE_POLICY', uuid: 'n3' };

beforeEach(async () => {
  // Both keys are written even while signed out, so a value left by one row would spoil the next
  // row's check of `held()`.
  await keyValueStore.removeMany(['membership-upgrade-success', '@PolicyNotification']);
  jest.mocked(open).mockClear();
});

/** A tap in the system's notification drawer, and a tap on a notification that the open app showed. */
const presses = {
  system: (data: Record<string, string>) => phone.push({ data }, { pressed: true }),
  // The open app has to show the message first. Its `uuid` becomes the id of the local
  // notification, which is why the press uses that id.
  app: async (data: Record<string, string>) => {
    phone.push({ title: 'New', data });
    await settled();
    phone.press(data.uuid ?? '');
  },
};

describe.each(['system', 'app'] as const)('a push notification tapped in the %s', (place) => {
  test.each([
    ['an offer', offer, true, ['NotificationDetails', { notificationId: 'n1' }], [null, 'n1']],
    ['an upgrade', upgrade, true, ['dashboard'], ['U1', null]],
    ['any other notification', notice, true, ['NotificationDetails', { notificationId: 'n3' }], [null, null]],
    ['an offer, signed out', offer, false, undefined, [null, 'n1']],
    ['an upgrade, signed out', upgrade, false, undefined, ['U1', null]],
  ])('opens the right screen or is stored for later: %s', async (_name, data, isSignedIn, opened, kept) => {
    // The token alone decides between opening a screen and stopping after the values are stored.
    await (isSignedIn ? secureStore.set('@Token', 'token') : secureStore.remove('@Token'));
    start();
    await presses[place](data);
    await settled();
    expect(jest.mocked(open).mock.calls).toEqual(opened ? [opened] : []);
    expect(await held()).toEqual(kept);
    // `test.each` passes the same object on, so comparing by identity is enough to pick out the
    // upgrade rows.
    expect(popup.popupShow).toBe(data === upgrade && isSignedIn);
  });
});

test('a push notification is shown in the current language', async () => {
  start('bd');
  const message = { title: 'Offer', body: 'For you', data: { ...offer, titleBN: 'অফার', bodyBN: 'আপনার জন্য' } };
  phone.push(message);
  await settled();
  expect(phone.shown()).toMatchObject([{ title: 'অফার', body: 'আপনার জন্য' }]);
  // The component stays mounted and its listeners are registered once, so this also proves that
  // `onMessage` reads the new language and not the one from the first render.
  await act(() => localization.changeLanguage('en'));
  phone.push(message);
  await settled();
  expect(phone.shown()).toMatchObject([{ title: 'Offer', body: 'For you' }]);
});

// Has to run before the water reminder tests, whose stored plan and pending notifications would
// make `hasReminders` return true.
test('no reminders are scheduled on a phone that has none', async () => {
  const run = jest.spyOn(topUp, 'topUpReminders');
  await keepReminding();
  expect(run).not.toHaveBeenCalled();
});

describe('water reminders', () => {
  beforeAll(async () => {
    // Registers the handler that the background delivery case relies on, since `PushHandling` only
    // reacts to presses in the background.
    listenInBackground();
    await createReminderTimeTable();
    // `row` is declared further down, but this callback runs after the whole `describe` body has
    // been evaluated.
    await saveUserReminderInfo([{ ...row, reminder: true, reminderoffonfulfilled: true }]);
  });
  const row = { starttime: '08:00 AM', endtime: '10:00 PM', interval: '2' };
  const evening = new Date(2026, 2, 10, 19);
  beforeEach(async () => {
    // Moves the date while the basic timers stay real, so `waitFor` and `settled` can still make
    // progress.
    jest.useFakeTimers({
      now: evening,
      doNotFake: ['nextTick', 'setImmediate', 'setTimeout', 'clearTimeout', 'setInterval', 'clearInterval'],
    });
    // Switches the row on again, because one of the tests below turns it off.
    await updateUserReminderInfo({ reminder: true }, 1);
    await waterReminderTriggerNotification({ reminder: true, startTime: '08:00 AM', endTime: '10:00 PM', interval: 2 });
  });
  afterEach(() => {
    jest.useRealTimers();
    phone.foreground();
  });
  // The earliest pending time. With nothing pending, `Math.min()` gives `Infinity` and the date is
  // invalid, so `waitFor` keeps polling until a top-up has run.
  const next = () => new Date(Math.min(...[...pending.values()].map(({ at }) => at)));
  const id = 'triggered:2toBeTriggered:2dateTime:2026-03-10 waterReminder';

  test.each<[string, () => unknown]>([
    ['launch', () => start()],
    ['a return to the foreground', () => phone.foreground()],
    ['a delivery in the foreground', () => [...listeners].map((tell) => tell({ type: 'delivered', id }))],
    [
      "Android's delivery in the background",
      () => [...backgroundListeners].map((tell) => tell({ type: 'delivered', id })),
    ],
  ])('are topped up at %s, on any later day', async (name, happen) => {
    if (name !== 'launch') start();
    await act(keepReminding); // queues behind the top-up at launch
    // Any time found later must come from the new top-up. With nothing pending, `hasReminders` can
    // only return true through the stored plan.
    pending.clear();
    // Months count from zero, so this is 2 April at 00:05, and the first reminder of that day is
    // due at 08:00.
    jest.setSystemTime(new Date(2026, 3, 2, 0, 5));
    happen();
    await waitFor(() => expect(next()).toEqual(new Date(2026, 3, 2, 8)));
  });

  test('end when their row is switched off', async () => {
    await updateUserReminderInfo({ reminder: false }, 1);
    start();
    await waitFor(() => expect(pending.size).toBe(0));
  });

  test('open the tracker on a tap, also from the background', async () => {
    await secureStore.set('@Token', 'token');
    start();
    phone.background();
    phone.press('triggered:1toBeTriggered:2dateTime:2026-03-10 waterReminder');
    await settled();
    expect(jest.mocked(open).mock.calls).toEqual([['WaterReminderTracker']]);
  });
});
