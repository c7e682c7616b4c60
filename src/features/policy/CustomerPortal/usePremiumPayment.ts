import { domains, onlinePaymentPage } from '@/base/partnerPages';
import { getUserActivityClick } from '@/services/requests/userActivity';
import { useAuth } from '@/state/AuthProvider';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';

/** Opens the insurer's payment page and counts the visit. Pass `sheet` to `ModalWithWebview`. */
export function usePremiumPayment() {
  const { profile } = useAuth();
  const { show, sheet } = useWebPage();
  return {
    pay(page = onlinePaymentPage) {
      if (profile?.uuid)
        getUserActivityClick(profile.uuid, { id: 6, feature: 'pay_premium', service: 'policy_service' }).catch(
          () => {},
        );
      show(page);
    },
    sheet: { ...sheet, additionalOrigins: domains },
  };
}
