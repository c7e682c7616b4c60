/*
 * Reads notifications and marks them as read through React Query, with each hook using the shared
 * serverCache. The reading hooks send nothing until they have the id they need. Lists are cached
 * per category and user as numbered pages, which are merged and sorted for display. Marking a
 * notification as read invalidates the lists and the count that it affects, so they are fetched
 * again.
 */
import { useInfiniteQuery, useMutation, useQuery } from '@tanstack/react-query';
import {
  getNotification,
  getNotificationPage,
  getUnreadCount,
  markNotificationRead,
  NOTIFICATION_CATEGORIES,
  type NotificationCategory,
  type NotificationPage,
} from '@/services/requests/notifications';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { serverCache } from '@/state/serverCache';
import { NotificationQueryKeys } from './NotificationQueryKeys';
import { newestFirst } from './notificationTexts';

export const useUnreadNotifications = (profileUuid = '') =>
  useQuery(
    {
      queryKey: [NotificationQueryKeys.unread, profileUuid],
      // React Query treats undefined as a failed result, so a missing count has to become 0.
      queryFn: async () => (await getUnreadCount(profileUuid)).data.data.unreadCount ?? 0,
      enabled: !!profileUuid,
    },
    serverCache,
  );

export const useSingleNotification = (notificationId = '', language: string) =>
  useQuery(
    {
      queryKey: [NotificationQueryKeys.single, notificationId],
      queryFn: async () => (await getNotification(notificationId, language)).data.data,
      enabled: !!notificationId,
    },
    serverCache,
  );

/** Marks a notification as read. Without its category, all lists are reloaded. */
export const useUpdateNotificationStatus = (category?: NotificationCategory) =>
  useMutation(
    {
      mutationFn: ({ notificationId, userId }: { notificationId: string; userId: string }) =>
        markNotificationRead(notificationId, userId),
      onSuccess() {
        // Each key is a prefix that matches the entries of any user. With a category, the lists of
        // the other categories keep their cached pages.
        for (const key of [
          NotificationQueryKeys.all,
          NotificationQueryKeys.unread,
          ...(category ? [category] : NOTIFICATION_CATEGORIES),
        ])
          void serverCache.invalidateQueries({ queryKey: [key] });
      },
    },
    serverCache,
  );

/** A page that is empty, or lacks its number, ends the list too. */
const pageAfter = ({ items, pagination: { page, isLastPage } }: NotificationPage) =>
  isLastPage || page === undefined || !items.length ? undefined : page + 1;

/** The signed-in user's notifications of a category, or all of them, page by page. */
export function useNotificationPages(category?: NotificationCategory) {
  const { language } = useLocalization();
  const uuid = useAuth().profile?.uuid ?? '';
  // `hasNextPage` follows from pageAfter: if page 2 has items and is not the last, the next
  // request asks for page 3.
  const { data, isPending, isError, isFetching, isFetchNextPageError, hasNextPage, refetch, fetchNextPage } =
    useInfiniteQuery(
      {
        queryKey: [category ?? NotificationQueryKeys.all, uuid],
        queryFn: async ({ pageParam }) => (await getNotificationPage(language, uuid, pageParam, category)).data.data,
        initialPageParam: 1,
        getNextPageParam: pageAfter,
        enabled: !!uuid,
      },
      serverCache,
    );

  /** Waits for a reload in flight, because the page numbers may have shifted. */
  async function loadMore() {
    if (!hasNextPage) return;
    // With `cancelRefetch: false` this joins the running request and does not restart it. Without
    // the wait, fetchNextPage would join that request too, and no further page would be loaded.
    if (isFetching) await refetch({ cancelRefetch: false });
    await fetchNextPage({ cancelRefetch: false });
  }
  // A failed reload counts as a failure only if there is no data, so pages already loaded stay
  // visible. `isPending` also holds while the query is disabled for want of a profile, which shows
  // the loader and not an empty list.
  return {
    items: data && newestFirst(data.pages),
    isLoading: isPending,
    hasFailed: isError && !data,
    hasNextPage,
    hasNextPageFailed: isFetchNextPageError,
    reload: refetch,
    loadMore,
  };
}
