/*
 * Shows a promotion banner whose button leads to the lead form with the Premium membership preset.
 * Closing it or pressing the backdrop only calls onClose.
 */
import { PromoBannerView } from '@/features/shared/Promotion/PromoBannerView';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';

type Props = { isVisible: boolean; onClose: () => void };

/** After a referral code was saved: what else the insurer offers. */
export function ReferralCodeSaveModal({ isVisible, onClose }: Props) {
  const { translate } = useLocalization();
  return (
    <PromoBannerView
      isVisible={isVisible}
      image={require('../pictures/successImg.svg')}
      title="Protect your future"
      subtitle={translate('dashboard', 'suggestion_modal_content')}
      buttonTitle="Explore More"
      bannerHandleButtonPress={() => {
        // Closes before navigating, so that the banner is not left open over the form.
        onClose();
        open('LeadGenForm', { membership: 'Premium' });
      }}
      onPressClose={onClose}
      onPressBackdrop={onClose}
    />
  );
}
