import { useInfiniteQuery, useMutation, useQuery } from '@tanstack/react-query';
import {
  getNotification,
  getNotificationPage,
  getUnreadCount,
  markNotificationRead,
  type NotificationCategory,
} from '../../../services/requests/notifications';
import { useAuth } from '../../../state/AuthProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { serverCache } from '../../../state/serverCache';
import { newestFirst } from './notificationTexts';

// Push messages reload these lists by the first part of their keys. The second part keeps users of one phone apart.
const ALL = 'all-notifications';
const UNREAD = 'unread-notifications';
const CATEGORIES: NotificationCategory[] = ['CAT_MY_INSURANCE', 'CAT_VITALIS', 'CAT_OTHERS'];

export const useUnreadNotifications = (profileUuid = '') =>
  useQuery(
    {
      queryKey: [UNREAD, profileUuid],
      queryFn: async () => (await getUnreadCount(profileUuid)).data.data.unreadCount,
      enabled: !!profileUuid,
    },
    serverCache,
  );

export const useSingleNotification = (notificationId = '', language: string) =>
  useQuery(
    {
      queryKey: ['single-notification', notificationId],
      queryFn: async () => (await getNotification(notificationId, language)).data.data,
      enabled: !!notificationId,
    },
    serverCache,
  );

/** Marks a notification as read. Without its category all lists are read again. */
export const useUpdateNotificationStatus = (category?: NotificationCategory) =>
  useMutation(
    {
      mutationFn: ({ notificationId, userId }: { notificationId: string; userId: string }) =>
        markNotificationRead(notificationId, userId),
      onSuccess() {
        for (const key of [ALL, UNREAD, ...(category ? [category] : CATEGORIES)])
          void serverCache.invalidateQueries({ queryKey: [key] });
      },
    },
    serverCache,
  );

/** The signed-in user's notifications of a category, or all of them, page by page. */
export function useNotificationPages(category?: NotificationCategory) {
  const { language } = useLocalization();
  const uuid = useAuth().profile?.uuid ?? '';
  const { data, isPending, isError, isFetching, isFetchNextPageError, hasNextPage, refetch, fetchNextPage } =
    useInfiniteQuery(
      {
        queryKey: [category ?? ALL, uuid],
        queryFn: async ({ pageParam }) => (await getNotificationPage(language, uuid, pageParam, category)).data.data,
        initialPageParam: 1,
        getNextPageParam: ({ pagination }) => (!pagination || pagination.isLastPage ? undefined : pagination.page + 1),
        enabled: !!uuid,
      },
      serverCache,
    );

  /** A reload on its way goes first: the page numbers may have moved. */
  async function loadMore() {
    if (!hasNextPage) return;
    if (isFetching) await refetch({ cancelRefetch: false });
    await fetchNextPage({ cancelRefetch: false });
  }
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
