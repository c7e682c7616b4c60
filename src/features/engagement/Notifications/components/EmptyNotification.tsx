/*
 * Fills a tab whose request has succeeded but brought no notifications, with a picture and two
 * translated texts.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { NoData } from '@/ui/feedback/NoData/NoData';

export function EmptyNotification() {
  const { translate } = useLocalization();
  return (
    <NoData
      picture={require('../pictures/emptyInbox.svg')}
      title={translate('notifications', 'no_notifications')}
      subTitle={translate('notifications', 'no_notifications_content')}
    />
  );
}
