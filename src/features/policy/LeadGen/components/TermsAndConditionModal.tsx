import { PrivacyNotice } from '@/features/account/AppIntro/PrivacyNotice';
import { useLocalization } from '@/state/LocalizationProvider';
import { Modal } from '@/ui/sheets/Modal';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';

type Props = {
  isVisible?: boolean;
  label: string;
  onPressClose: () => void;
  /** Called for the backdrop and the hardware back button; without it they do nothing. */
  onPressBackdrop?: () => void;
};

/** The terms that a user accepts when requesting a call. */
export function TermsAndConditionModal({ isVisible = false, label, ...ways }: Props) {
  const { translate } = useLocalization();
  const page = useWebPage();
  return (
    <>
      <Modal isVisible={isVisible} title={label} height="94%" {...ways}>
        <PrivacyNotice
          namespace="leadgenform"
          introduction={translate('leadgenform', 'terms_n_condition_modal_content')}
          onPressLink={page.show}
        />
      </Modal>
      <ModalWithWebview {...page.sheet} />
    </>
  );
}
