/*
 * Keeps the action that awaits consent in state: the modal is visible while one is stored, and
 * closing it drops the action without running it.
 */
import { useState } from 'react';
import { DisclaimerModal } from './DisclaimerModal';

/** Asks for consent to the health disclaimer, then continues. */
export function useConsent() {
  // The object wrapper matters: a state setter given a bare function would call it as an updater.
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
          // `asked` still holds this render's action after the reset.
          hide();
          asked?.goOn();
        }}
      />
    ),
  };
}
