import { FlatList, StyleSheet, View } from 'react-native';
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

/** An annual statement has a page of its own, which downloads it. */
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
const keyExtractor = ({ uuid }: NotificationCenterItem) => uuid;

/** One tab of the notification centre. */
export function NotificationPages({ category }: { category?: NotificationCategory }) {
  const { items, isLoading, hasFailed, hasNextPage, hasNextPageFailed, reload, loadMore } =
    useNotificationPages(category);
  const { bottom } = useInsets();
  if (isLoading || hasFailed)
    return <ListState isLoading={isLoading} hasFailed={hasFailed} onRetry={() => void reload()} />;
  // The list mounts with its rows. One that was empty at first reports no end until it has counted them, some time
  // later, and in a browser it does not make up for a scroll to the end that came in between.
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
  // As high with the button as with the dots: a list that grows asks for its next page.
  foot: { height: 80, alignItems: 'center', justifyContent: 'center' },
});
