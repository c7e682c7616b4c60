import notifee, { type Event, EventType } from 'react-native-notify-kit';
import { onBackground, onForeground, schedule } from './localNotifications';
import { hasPush, launchPush, onPush } from './push';

const reminder = { id: 'n1', data: { pressId: 'tolmarRamadanPushNotification', uuid: 'U' } };
/** iOS does not report the press action. */
const press = { type: EventType.PRESS, detail: { notification: reminder, pressAction: { id: 'default' } } } as Event;
const told = { type: 'pressed', id: 'n1', pressId: 'tolmarRamadanPushNotification', data: { uuid: 'U' } };

test('a notification press reports what to open', () => {
  const listener = jest.fn();
  onForeground(listener);
  const tell = jest.mocked(notifee.onForegroundEvent).mock.lastCall?.[0];
  tell?.(press);
  tell?.({ ...press, type: EventType.DISMISSED });
  expect(listener.mock.calls).toEqual([[told]]);
});

test('several background listeners are called, although the library keeps only one handler', async () => {
  const listeners = [jest.fn(), jest.fn(), jest.fn()];
  const [stop] = listeners.map((listener) => onBackground(listener));
  stop?.();
  await jest.mocked(notifee.onBackgroundEvent).mock.lastCall?.[0](press);
  expect(listeners.map((listener) => listener.mock.calls)).toEqual([[], [[told]], [[told]]]);
});

test('a reminder sounds on both phones', async () => {
  await schedule({ id: 'n1', title: '', body: '', channelId: 'c', pressId: 'p', at: Date.now() + 60_000 });
  const [notification] = jest.mocked(notifee.createTriggerNotification).mock.lastCall ?? [];
  expect(notification).toMatchObject({ ios: { sound: 'default' }, android: { sound: 'default' } });
});

test('without the Firebase files there is no push, and nothing fails', async () => {
  expect(hasPush).toBe(false);
  onPush(jest.fn())();
  expect(await launchPush()).toBeUndefined();
});
