import { FlatList, StyleSheet, View } from 'react-native';
import { listKey } from '@/base/listKey';
import type { NotificationCategory, NotificationCenterItem } from '@/services/requests/notifications';
import { open } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { RetryButton } from '@/ui/feedback/ListState/RetryButton';
import { HoppingDots } from '@/ui/feedback/PreLoader/HoppingDots';
import { longList } from '@/ui/pages/longList';
import { useInsets } from '@/ui/pages/useInsets';
import { dayOf, firstLine } from '../notificationTexts';
import { useNotificationPages } from '../queries';
import { EmptyNotification } from './EmptyNotification';
import { NotificationList } from './NotificationList';

/** An annual statement has its own screen, which downloads it. */
function handleNavigation({ uuid, title, metaData }: NotificationCenterItem) {
  const { policyNumber } = metaData;
  if (policyNumber && title === 'Annual Statement is available now')
    open('AnnualStatement', { policyNumber, PrevRout: 'Notifications' });
  else open('NotificationDetails', { notificationId: uuid });
}

const renderItem = ({ item }: { item: NotificationCenterItem }) => (
  <NotificationList
    title={item.title}
    body={firstLine(item.body)}
    date={dayOf(item)}
    read={item.readStatus}
    onPress={() => handleNavigation(item)}
  />
);
const keyExtractor = ({ uuid }: NotificationCenterItem, index: number) => listKey(uuid || undefined, index);

/** One tab of the notification centre. */
export function NotificationPages({ category }: { category?: NotificationCategory }) {
  const { items, isLoading, hasFailed, hasNextPage, hasNextPageFailed, reload, loadMore } =
    useNotificationPages(category);
  const { bottom } = useInsets();
  if (isLoading || hasFailed)
    return <ListState isLoading={isLoading} hasFailed={hasFailed} onRetry={() => void reload()} />;
  // The list mounts only once it has rows. A list that starts empty fires no onEndReached until it has measured them,
  // and in a browser a scroll to the end in that interval is lost.
  if (!items?.length) return <EmptyNotification />;
  const more = () => void loadMore();
  return (
    <FlatList
      {...longList}
      data={items}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      onEndReached={more}
      onEndReachedThreshold={1}
      contentContainerStyle={{ paddingBottom: bottom }}
      ListFooterComponent={
        hasNextPage ? (
          <View style={styles.foot}>{hasNextPageFailed ? <RetryButton onPress={more} /> : <HoppingDots />}</View>
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  // The same height for the button and the loader: a list that grows requests its next page.
  foot: { height: 80, alignItems: 'center', justifyContent: 'center' },
});
