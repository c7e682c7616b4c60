/*
 * Fills the outcome panel with a picture and one button to the health screen. The translation hook
 * is called inside the JSX, so this must be rendered as a component, not called as a function.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { OutcomePanel } from './OutcomePanel';

type Props = { title: string; description: string };

/** The outcome for a user who feels well. */
export const CustomSplashLeadGen = (texts: Props) => (
  <OutcomePanel
    {...texts}
    picture={require('../pictures/tryOther.svg')}
    buttons={
      <OrvantaButton
        isFullWidth
        variant="primary-reverse"
        text={useLocalization().translate('dailyhealthassessment', 'dailyhealthassessment_button_1')}
        onPress={() => open('MyHealth')}
      />
    }
  />
);
