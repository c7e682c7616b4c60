import { config } from '@/config';
import { callHotline } from '@/platform/callHotline';
import type { NotificationCenterItem, NotificationType } from '@/services/requests/notifications';
import { open } from '@/state/navigation';

/** What a notification's screen shows: its texts, or a web page. */
export type NotificationBody = {
  /** "known": only when the notification includes a policy number. */
  policy?: 'always' | 'known';
  hasInterest?: boolean;
  button?: {
    text: 'call_for_support' | 'upgrade_membership_button' | 'submit_interest_button' | 'birthday_myOffer_button';
    onPress: () => void;
  };
  page?: {
    /** The origins whose pages may be shown in the app. */
    origins: readonly string[];
    /** Whether pages of other origins open in the browser; otherwise they are not opened. */
    opensOthers: boolean;
  };
};

export const OFFER_WEB_ORIGINS = [config.GROUP_URL, config.INSURER_URL, config.ONLINE_SERVICE_URL];
const NOTIFICATION_WEB_ORIGINS = [...OFFER_WEB_ORIGINS, config.FORMS_URL];

const webPage: NotificationBody = { page: { origins: NOTIFICATION_WEB_ORIGINS, opensOthers: false } };
const interest: NotificationBody = {
  hasInterest: true,
  button: { text: 'submit_interest_button', onPress: () => open('GetMore', { membership: 'Premium' }) },
};
const birthday: NotificationBody = {
  policy: 'known',
  button: { text: 'birthday_myOffer_button', onPress: () => open('MyOffer') },
};

const bodies: Record<NotificationType, NotificationBody> = {
  TYPE_MEMBERSHIP_UPGRADE_SUCCESSFUL: { policy: 'known' },
  TYPE_MEMBERSHIP_UPGRADE_UNSUCCESSFUL: {
    policy: 'known',
    button: { text: 'call_for_support', onPress: callHotline },
  },
  TYPE_NON_POLICY_MEMBERSHIP_UPGRADE_SUCCESSFUL: { policy: 'always' },
  TYPE_MEMBERSHIP_UPGRADE_INCOMPLETE: {
    button: { text: 'upgrade_membership_button', onPress: () => open('LeadUpgradeMembership') },
  },
  TYPE_LEAD_GEN_INCOMPLETE_IMMED: interest,
  TYPE_LEAD_GEN_INCOMPLETE_24HR: interest,
  TYPE_LEAD_GEN_INCOMPLETE_31DAYS: interest,
  TYPE_GENERAL_OFFER: webPage,
  CAT_MY_INSURANCE: webPage,
  TYPE_EVENT_BASED_PUSH_NOTIFICATION: webPage,
  TYPE_USER_SPECIFIC: { page: { origins: OFFER_WEB_ORIGINS, opensOthers: true } },
};

/** Undefined for a type that this version does not know. */
export function bodyOf({ notificationType, title }: NotificationCenterItem): NotificationBody | undefined {
  if (notificationType === 'TYPE_GENERAL_OFFER' && title.includes('Birthday!!')) return birthday;
  return notificationType && bodies[notificationType];
}
