/*
 * Draws a header, a line with the unread count, and tabs that each hold one list of notifications.
 * The count comes from a query of its own, while each tab's list loads its pages by the category
 * handed to it. Both results live in the same server cache, so marking a notification as read can
 * refresh them together.
 */
import { View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import type { NotificationCategory } from '@/services/requests/notifications';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { TabView } from '@/ui/pages/TabView';
import { FontedText } from '@/ui/text/FontedText';
import { NotificationPages } from './components/NotificationPages';
import { shownCount } from './notificationTexts';
import { useUnreadNotifications } from './queries';

/**
 * The label is both the tab's key and its key in the dictionary, so it must stay unique. A tab
 * without a category requests the notifications of all categories.
 */
const tabs: { label: 'all' | 'my_insurance' | 'vitalis' | 'others'; category?: NotificationCategory }[] = [
  { label: 'all' },
  { label: 'my_insurance', category: 'CAT_MY_INSURANCE' },
  { label: 'vitalis', category: 'CAT_VITALIS' },
  { label: 'others', category: 'CAT_OTHERS' },
];

/** The notification centre. */
export default function Notifications(): React.JSX.Element {
  const { translate } = useLocalization();
  // Without a profile no request is sent and `unread` stays undefined, which shownCount turns into
  // "(0)"; a count of 120 becomes "(99+)".
  const { data: unread } = useUnreadNotifications(useAuth().profile?.uuid);
  return (
    <View style={{ flex: 1, backgroundColor: COLORS.white }}>
      <HeaderInnerPage
        title={translate('notifications', 'notifications')}
        showCloseButton={false}
        onPressBack={() => open('dashboard')}
      />
      <FontedText
        text={translate('notifications', 'unread').replaceAll('{data}', shownCount(unread))}
        style={{
          paddingHorizontal: 16,
          paddingTop: 16,
          paddingBottom: 4,
          fontFamily: fontFamily.NotoSans.Bold,
          fontSize: 16,
          lineHeight: 23,
        }}
      />
      <TabView
        tabs={tabs.map(({ label, category }) => ({
          key: label,
          label: translate('notifications', label).trim(),
          page: <NotificationPages category={category} />,
        }))}
      />
    </View>
  );
}
