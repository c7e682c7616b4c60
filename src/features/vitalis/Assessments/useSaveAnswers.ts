import { useRef } from 'react';
import { emit } from '@/base/events';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { signedInUuid } from '@/state/session';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';

const refreshResults = () => emit('refreshMyHealthList');

/**
 * Submits a health tool's answers. After a failure the question stays open with a toast, and can be answered again. The
 * hardware back button works during the request: if the user has left, `refreshLists` runs instead of `onSaved`.
 */
export function useSaveAnswers(refreshLists = refreshResults) {
  const { profile } = useAuth();
  const oneAtATime = useOneAtATime();
  const tellNotSaved = useNotSaved();
  const hasLeftStep = useRef(false);

  /** `send` resolves to something falsy when the server has not stored the answers. */
  function save<Saved>(send: (uuid: string) => Promise<Saved | false>, onSaved: (saved: Saved) => void) {
    void oneAtATime(async (isStillOpen) => {
      hasLeftStep.current = false;
      OrvantaToast.onPress(); // keeps an earlier attempt's toast off the result screen
      const saved = await send(profile?.uuid || (await signedInUuid()));
      if (!saved) tellNotSaved();
      else if (isStillOpen() && !hasLeftStep.current) onSaved(saved);
      else refreshLists();
    }).catch(tellNotSaved);
  }
  function leaveStep() {
    hasLeftStep.current = true;
  }
  return { save, leaveStep };
}
