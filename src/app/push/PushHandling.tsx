import { useEffect, useEffectEvent } from 'react';
import { logs } from '@/base/log';
import { NotificationQueryKeys } from '@/features/engagement/Notifications/NotificationQueryKeys';
import { onAppActive } from '@/platform/app';
import { keyValueStore } from '@/platform/keyValueStore';
import { launchPress, onBackground, onForeground, show } from '@/platform/localNotifications';
import { launchPush, onPush, onPushPressed } from '@/platform/push';
import type { PushMessage } from '@/platform/pushTypes';
import { secureStore } from '@/platform/secureStore';
import { optional, type Read, record, text } from '@/services/requests/readers';
import { useLocalization } from '@/state/LocalizationProvider';
import { navigation, open } from '@/state/navigation';
import { usePopup } from '@/state/PopupProvider';
import { keepReminding, topUpOnDelivery } from './background';

/** The data payload of a push notification. */
const pushData = record({
  type: optional(text),
  /** The id of the notification's record on the server. */
  uuid: optional(text),
  /** Names a list of the notification centre. */
  category: text,
  /** Whose membership was upgraded. */
  profileUuid: text,
  titleBN: text,
  bodyBN: text,
  /** The location of a document saved on this phone. */
  address: text,
});
type PushNotificationData = Read<typeof pushData>;

const UPGRADE = 'TYPE_MEMBERSHIP_UPGRADE_SUCCESSFUL';
const OFFER = 'TYPE_GENERAL_OFFER';
/** The screen that a tap on each local reminder opens. */
const reminderPages = {
  tolmarRamadanPushNotification: 'sehriiftarScreen',
  tolmarWaterReminderNotification: 'WaterReminderTracker',
} as const;
/** Android's notification for a saved document. */
const DOWNLOAD = 'openDownload';
const pageOf = (pressId = '') =>
  Object.hasOwn(reminderPages, pressId) ? reminderPages[pressId as keyof typeof reminderPages] : undefined;

async function refreshLists({ category }: PushNotificationData) {
  const { serverCache } = await import('@/state/serverCache');
  for (const key of [NotificationQueryKeys.all, NotificationQueryKeys.unread, category])
    if (key) void serverCache.invalidateQueries({ queryKey: [key] });
}

/** Stores an upgrade, and with `keepOffer` an offer, for the home tab to show, even while signed out. */
async function keepForHome(pressId: string | undefined, data: PushNotificationData, keepOffer: boolean) {
  if (pressId === UPGRADE && data.profileUuid) await keyValueStore.set('membership-upgrade-success', data.profileUuid);
  if (keepOffer && data.type === OFFER && data.uuid) await keyValueStore.set('@PolicyNotification', data.uuid);
}

/** A tap that launches the app arrives before the first screen has mounted. */
const pageStands = () =>
  new Promise<void>((resolve) => {
    if (navigation.isReady()) return resolve();
    const stop = navigation.addListener('ready', () => {
      stop();
      resolve();
    });
  });

/** Shows push messages that come while the app is open, opens the pages of pressed notifications and tops up the reminders. */
export function PushHandling() {
  const { language } = useLocalization();
  const { setIsPopupShow } = usePopup();

  async function follow(pressId: string | undefined, data: PushNotificationData, keepOffer: boolean) {
    if (pressId === DOWNLOAD && data.address) {
      const { openPdf } = await import('@/platform/pdfFiles');
      return void (await openPdf(data.address, data.type));
    }
    await keepForHome(pressId, data, keepOffer);
    if (!(await secureStore.get('@Token'))) return;
    await pageStands();
    const reminderPage = pageOf(pressId);
    if (reminderPage) return open(reminderPage);
    if (pressId !== UPGRADE) return open('NotificationDetails', { notificationId: data.uuid });
    setIsPopupShow(true);
    open('dashboard');
  }

  const onPress = useEffectEvent((pressId: string | undefined, data: unknown, keepOffer = true) =>
    follow(pressId, pushData.read(data), keepOffer).catch(logs('The notification was not followed.')),
  );

  const onMessage = useEffectEvent(({ notification, data }: PushMessage) => {
    const content = pushData.read(data);
    const { type, uuid, titleBN, bodyBN } = content;
    const inBangla = language === 'bd';
    void refreshLists(content);
    show({
      id: uuid || `push${Date.now()}`,
      title: (inBangla && titleBN) || notification?.title || '',
      body: (inBangla && bodyBN) || notification?.body || '',
      data: data ?? {},
      pressId: type || 'default',
      channelId: 'tolmar-push-notification-channel',
      at: Date.now(),
    }).catch(logs('The push message was not shown.'));
  });

  useEffect(() => {
    const onPushPress = (message: PushMessage) => {
      const data = pushData.read(message.data);
      void refreshLists(data);
      void onPress(data.type, data);
    };
    const stops = [
      onPush((message) => onMessage(message)),
      onPushPressed(onPushPress),
      onForeground((event) => {
        void (event.type === 'pressed' ? onPress(event.pressId, event.data) : topUpOnDelivery(event));
      }),
      onAppActive((isActive) => void (isActive && keepReminding())),
      onBackground(async ({ type, pressId, data }) => {
        if (type === 'pressed') await onPress(pressId, data, false);
      }),
    ];
    void keepReminding();
    launchPush().then(
      (message) => message && onPushPress(message),
      () => {},
    );
    launchPress().then(
      (event) => {
        if (event && (pageOf(event.pressId) || event.pressId === DOWNLOAD)) void onPress(event.pressId, event.data);
      },
      () => {},
    );
    return () => stops.forEach((stop) => void stop());
  }, []);

  return null;
}
