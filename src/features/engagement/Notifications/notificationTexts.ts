import dayjs from 'dayjs';
import type { NotificationCenterItem, NotificationPage } from '@/services/requests/notifications';

/** How the server writes a paragraph break: a backslash and an "n". */
const BREAK = /\\n/g;

export const firstLine = (body: string) => body.split(/\r?\n|\\n/, 1)[0] ?? '';

export const paragraphs = (body: string) => body.replace(BREAK, '\n\n');

const timeOf = ({ effectiveDateTime }: NotificationCenterItem) => new Date(effectiveDateTime ?? 0).getTime() || 0;

/** "5 Mar 2024" in the phone's time zone. */
export function dayOf(item: NotificationCenterItem) {
  const time = timeOf(item);
  return time ? dayjs(time).format('D MMM YYYY') : '';
}

/** A notification that arrives between two requests shifts the others, so one may be on two pages. */
export function newestFirst(pages: Pick<NotificationPage, 'items'>[]) {
  const items = new Map(pages.flatMap((page) => page.items).map((item) => [item.uuid || item, item]));
  return [...items.values()].sort((one, other) => timeOf(other) - timeOf(one));
}

/** The number of unread notifications in parentheses. */
export const shownCount = (count = 0) => `(${count > 99 ? '99+' : count})`;
