import type { ComponentProps } from 'react';
import { useFirstVisit } from '@/state/hooks/useFirstVisit';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { FirstTimeBasicSplash } from '@/ui/pages/FirstTimeBasicSplash';

type Props = Omit<ComponentProps<typeof FirstTimeBasicSplash>, 'onContinue'> & {
  /** The name of the visit in the user's profile. */
  category: string;
  subCategory?: string;
  mustBeStored?: boolean;
  /** Called on every tap, even if saving the visit fails. */
  onPressContinue?: () => void;
  onVisited: () => void;
};

/** A health tool's one-time intro screen. Tapping its button accepts the disclaimer. */
export function FirstVisit({ category, subCategory, mustBeStored, onPressContinue, onVisited, ...page }: Props) {
  const { translate } = useLocalization();
  const visit = useFirstVisit(category, subCategory, mustBeStored);
  const tellNotSaved = useNotSaved();

  function goOn() {
    OrvantaToast.onPress(); // dismisses the toast of an earlier attempt
    onPressContinue?.();
    void visit(onVisited, tellNotSaved);
  }
  return (
    <>
      <FirstTimeBasicSplash
        buttonTitle={translate('bmicalculator', 'continue_button')}
        disclaimerContentFirst={translate('cardiacassessment', 'disclaimer_text_1')}
        disclaimerContentSecond={translate('cardiacassessment', 'disclaimer_text_2')}
        disclaimerContentThird={translate('cardiacassessment', 'disclaimer_text_3')}
        disclaimerModalTitle={translate('bmicalculator', 'label_disclaimer')}
        disclaimerModalButtonText={translate('bmicalculator', 'label_close')}
        {...page}
        isClose
        onClose={goBack}
        onContinue={goOn}
      />
      <ToastPopup />
    </>
  );
}
