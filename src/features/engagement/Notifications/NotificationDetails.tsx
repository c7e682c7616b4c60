import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { keyValueStore } from '@/platform/keyValueStore';
import type { NotificationCenterItem } from '@/services/requests/notifications';
import { useAuth } from '@/state/AuthProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { WebviewLoader } from '@/ui/feedback/WebviewLoader';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { bodyOf } from './bodyOf';
import { Content } from './components/Content';
import { NoContent } from './components/NoContent';
import { WebPage } from './components/WebPage';
import { paragraphs } from './notificationTexts';
import { useSingleNotification, useUpdateNotificationStatus } from './queries';

type Props = StaticScreenProps<
  { notificationId?: string /** Shows no loader. */; NoPolicyAlert?: boolean } | undefined
>;

/** Shows one notification and marks it as read. */
export default function NotificationDetails({ route: { params } }: Props): React.JSX.Element {
  const { notificationId, NoPolicyAlert = false } = params ?? {};
  const { language, translate } = useLocalization();
  const userId = useAuth().profile?.uuid;
  const { data: item, isLoading } = useSingleNotification(notificationId, language);
  const { mutate: markRead } = useUpdateNotificationStatus(item?.category);

  // An offer that was stored for the home tab no longer needs to be shown.
  useEffect(() => void keyValueStore.remove('@PolicyNotification').catch(() => {}), [params]);

  const read = useEffectEvent(() => {
    if (notificationId && userId && !item?.readStatus) markRead({ notificationId, userId });
  });
  useEffect(() => read(), [notificationId, userId, item?.readStatus]);

  return (
    <View style={{ flex: 1, backgroundColor: COLORS.white }}>
      <HeaderInnerPage
        title={translate('notifications', 'message')}
        showCloseButton={false}
        onPressBack={() => open('Notifications')}
      />
      <View style={{ flex: 1 }}>
        {isLoading ? !NoPolicyAlert && <WebviewLoader /> : <Body key={notificationId} item={item} />}
      </View>
    </View>
  );
}

function Body({ item }: { item?: NotificationCenterItem }) {
  const { translate } = useLocalization();
  const body = item && bodyOf(item);
  if (!body) return <NoContent />;

  const { policyName, policyNumber, redirectUrl } = item.metaData;
  const { policy, hasInterest, button, page } = body;
  const content = (
    <Content
      title={item.title}
      body={paragraphs(item.body)}
      hasPolicy={policy === 'always' || (policy === 'known' && !!policyName)}
      policyName={policyName}
      policyNumber={policyNumber}
      hasInterest={hasInterest}
      interest={translate('notifications', 'premium_membership')}
      hasButton={!!button}
      buttonText={button && translate('notifications', button.text).trim()}
      onPressButton={button?.onPress}
    />
  );
  return page ? (
    <WebPage {...page} address={redirectUrl}>
      {content}
    </WebPage>
  ) : (
    content
  );
}
