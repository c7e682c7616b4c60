/*
 * Pairs a button with the sheet it opens. One function, `show`, handles both opening and closing,
 * so the sheet's visibility and the rating prompt change together.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { config } from '@/config';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { CustomerModal } from '../CustomerModal';

/**
 * Shown only if `notice` is missing or empty. The hotline is inserted once, when the module loads.
 */
const call = {
  en: `Please call ${config.HOTLINE} to learn more about the values of your policy.`,
  bd: `আপনার পলিসির মূল্য সম্পর্কে বিস্তারিত জানতে ${config.HOTLINE} নম্বরে কল করুন।`,
};

/** Opens a sheet that explains the policy's values, or whom to contact if the service sent no `notice`. */
export function LearnMore({ notice }: { notice?: string }) {
  const { translate } = useLocalization();
  const callText = useOwnTexts(call);
  const { showTnpsPopup } = useTnpsPopup();
  const [isOpen, setOpen] = useState(false);
  // The sheet calls this too, through `setShowPopup`. Any new way to close the sheet must go
  // through it, or the rating prompt stays switched off.
  function show(isShown: boolean) {
    setOpen(isShown);
    showTnpsPopup(!isShown); // no rating prompt over the sheet
  }
  // Used both as the button's label and as the sheet's `name`.
  const text = translate('customerportal', 'learn_more_button');
  return (
    <>
      <OrvantaButton isFullWidth variant="secondary" text={text} onPress={() => show(true)} style={styles.button} />
      <CustomerModal
        isVisible={isOpen}
        title="Learn More"
        mode="learn more"
        name={text}
        height="auto"
        setShowPopup={show}
        modalContent={notice || callText}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { marginVertical: 16 } });
