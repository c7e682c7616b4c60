import { useState } from 'react';
import { DisclaimerModal } from './DisclaimerModal';

/** Asks for the consent to the health disclaimer, and then goes on. */
export function useConsent() {
  const [asked, setAsked] = useState<{ goOn: () => void }>();
  const hide = () => setAsked(undefined);
  return {
    ask: (goOn: () => void) => setAsked({ goOn }),
    consentSheet: (
      <DisclaimerModal
        isVisible={!!asked}
        onPressClose={hide}
        onPressBackdrop={hide}
        onPressContinue={() => {
          hide();
          asked?.goOn();
        }}
      />
    ),
  };
}
