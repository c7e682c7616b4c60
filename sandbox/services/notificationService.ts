/*
 * Keeps a list of notices per user, seeded from the accounts, and serves it in pages, in one of
 * two languages and with a read mark. The token decides whose list is used, so a notice of someone
 * else is simply not found. Routes that change something work on the stored list itself, and
 * inLanguage turns a notice into the response just before it is sent. Registering a device and
 * queueing an event are accepted without any effect.
 */
import { type Context, Hono } from 'hono';
import { accounts } from '../data/accounts';
import { type Notice, noticesOf } from '../data/notificationSeed';
import { policies } from '../data/policies';
import { signedIn, uuidOfToken } from '../sessions';
import { resettable } from '../state';

/** By the person's uuid. */
const notices = resettable(() => new Map(accounts.map((account) => [account.profile.uuid, noticesOf(account)])));

const userOf = (c: Context) => uuidOfToken(c.req.header('Authorization')) ?? '';
/**
 * This is the stored array, not a copy, so adding to it or marking a notice lasts. A user without
 * a list gets a new empty array that is not stored.
 */
const listOf = (c: Context) => notices.now.get(userOf(c)) ?? [];

function inLanguage(c: Context, { uuid, category, notificationType, hoursAgo, isRead, ...rest }: Notice) {
  // Each language holds a pair of title and body; anything but bd gives English.
  const [title, body] = rest[c.req.query('language-code') === 'bd' ? 'bd' : 'en'];
  const [policy] = policies.now[userOf(c)] ?? [];
  // The time is worked out from hoursAgo on each request, so a notice of 2 hours ago stays 2 hours
  // old. Policy and link are added to metaData only for notices that ask for them, and the policy
  // is the user's first.
  return {
    uuid,
    title,
    body,
    effectiveDateTime: new Date(Date.now() - hoursAgo * 3_600_000).toISOString(),
    readStatus: !!isRead,
    category,
    notificationType,
    metaData: {
      ...(rest.namesPolicy && { policyNumber: policy?.policyNumber, policyName: policy?.planName }),
      ...(rest.page && { redirectUrl: new URL(rest.page, c.req.url).href }),
    },
  };
}

/** Reminders that the app asks for when someone leaves a form half-way. */
const reminders: Record<string, Pick<Notice, 'category' | 'en' | 'bd'>> = {
  TYPE_LEAD_GEN_INCOMPLETE_IMMED: {
    category: 'CAT_OTHERS',
    en: ['Are you still interested?', 'Send us your request in a minute.'],
    bd: ['আপনি কি এখনও আগ্রহী?', 'এক মিনিটে আপনার অনুরোধ পাঠান।'],
  },
  TYPE_MEMBERSHIP_UPGRADE_INCOMPLETE: {
    category: 'CAT_VITALIS',
    en: ['Your upgrade waits for you', 'Two details are missing.'],
    bd: ['আপনার আপগ্রেড অপেক্ষা করছে', 'দুটি তথ্য বাকি।'],
  },
};

export const notificationService = new Hono()
  .basePath('/notification/v1')
  .use(signedIn)
  .post('/register-device', (c) => c.json({ success: true }))
  .post('/notification-queue/event', (c) => c.json({ success: true }))
  .post('/notification-schedule', async (c) => {
    const { notificationType } = await c.req.json<{ notificationType: string }>();
    const reminder = reminders[notificationType];
    if (!reminder) return c.json({ message: 'Unknown notification type.' }, 400);
    const list = listOf(c);
    // Newest first. The list only grows here, so the numbers of the reminders do not repeat: with
    // 4 notices the next is n5.
    list.unshift({ ...reminder, notificationType, uuid: `n${list.length + 1}`, hoursAgo: 0 });
    return c.json({ success: true });
  })
  .get('/notification-center', (c) => {
    const { category, page: number = '1', size = '10' } = c.req.query();
    const [page, length] = [Number(number), Number(size)];
    const list = listOf(c).filter((notice) => !category || notice.category === category);
    // Pages count from 1, after the filter: page 2 of size 10 takes the items 10 to 19. With 25
    // notices page 3 is the last, as 30 >= 25, and with exactly 20 it is page 2.
    const items = list.slice((page - 1) * length, page * length).map((notice) => inLanguage(c, notice));
    return c.json({ data: { items, pagination: { page, isLastPage: page * length >= list.length } } });
  })
  .get('/notification-center/unread-count', (c) =>
    c.json({ data: { unreadCount: listOf(c).filter(({ isRead }) => !isRead).length } }),
  )
  .get('/notification-center/:uuid', (c) => {
    // The unread-count route has to stay registered before this one, or its name would be taken
    // for a uuid.
    const notice = listOf(c).find(({ uuid }) => uuid === c.req.param('uuid'));
    return notice ? c.json({ data: inLanguage(c, notice) }) : c.json({ message: 'Unknown notification.' }, 404);
  })
  .put('/notification-center/:uuid/read', (c) => {
    const notice = listOf(c).find(({ uuid }) => uuid === c.req.param('uuid'));
    if (!notice) return c.json({ message: 'Unknown notification.' }, 404);
    // Changes the stored notice, so the unread count goes down as well. Marking it twice does no
    // harm.
    notice.isRead = true;
    return c.json({ success: true });
  });
