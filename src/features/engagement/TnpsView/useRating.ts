import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { log, logs } from '@/base/log';
import { askForReview } from '@/platform/storeReview';
import {
  getShowTnpsCheck,
  getTnpsData,
  saveTnpsData,
  type TnpsFeedback,
  type TnpsFeedbackPile,
  type TnpsPrimaryQuestion,
  type TnpsRatingBand,
} from '@/services/requests/ratings';
import { useAuth } from '@/state/AuthProvider';
import { useIsStillOpen } from '@/state/hooks/useIsStillOpen';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';

const THANKS_MS = 3000;
const REVIEW_MS = 2000;

const nothing = { rating: 0, pileId: null as TnpsFeedbackPile['id'] | null, comment: '', isMissing: false };

/** The rating of a feature: whether it is due, what is asked and what the user enters. */
export function useRating() {
  const { isTnpsPopup: due, setTnpsPopup } = useTnpsPopup();
  const uuid = useAuth().profile?.uuid;
  const isFocused = useIsFocused();
  const [question, setQuestion] = useState<TnpsPrimaryQuestion['data']>();
  const [entry, setEntry] = useState(nothing);
  const [band, setBand] = useState<Partial<TnpsRatingBand>>({});
  const [thanks, setThanks] = useState('');
  const isStillOpen = useIsStillOpen();
  const tellNotSaved = useNotSaved();
  const latest = useRef(0);
  const timesClosed = useRef(0);
  const isSaving = useRef(false);
  const closing = useRef<ReturnType<typeof setTimeout>>(undefined);

  function close() {
    clearTimeout(closing.current);
    latest.current += 1; // responses in flight belong to the closed sheet
    timesClosed.current += 1;
    setTnpsPopup(false);
    setQuestion(undefined);
    setEntry(nothing);
    setBand(({ feedbackPile }) => ({ feedbackPile }));
    setThanks('');
  }

  /** If several screens could show the sheet, only the focused one does. */
  const check = useEffectEvent(async () => {
    setQuestion(undefined);
    if (!due || !uuid || !isFocused) return;
    const turn = ++latest.current;
    const { data } = await getShowTnpsCheck(uuid, due);
    if (turn === latest.current && data.success && data.data.showTnps) setQuestion(data.data);
  });
  useEffect(() => void check().catch(logs('Whether a rating is due is not known.')), [due]);

  // The state resets for another user and for a newly opened screen.
  const reset = useEffectEvent(close);
  useEffect(() => {
    reset();
    return () => clearTimeout(closing.current);
  }, [uuid]);

  async function rate(rating: number) {
    if (!due) return;
    setEntry({ ...entry, rating, pileId: null, isMissing: false });
    setBand(({ feedbackPile }) => ({ feedbackPile }));
    const turn = ++latest.current;
    try {
      const { data } = await getTnpsData(due);
      const found = data.success && data.data.find((one) => one.ratingStart <= rating && rating <= one.ratingEnd);
      if (turn === latest.current && found) setBand(found);
    } catch {
      log('What to ask about the rating is not known.');
    }
  }

  async function submit() {
    const { rating, comment, pileId } = entry;
    if (!rating) return setEntry({ ...entry, isMissing: true });
    if (!due || isSaving.current) return;
    isSaving.current = true;
    if (rating === 5) setTimeout(askForReview, REVIEW_MS);
    const closedBefore = timesClosed.current;
    function thank() {
      if (!isStillOpen() || timesClosed.current !== closedBefore) return;
      setThanks(
        rating === 5
          ? 'Thank you for your rating. Please rate us on Google Play Store.'
          : 'Your feedback is important to us. Thank you for your rating.',
      );
      closing.current = setTimeout(close, THANKS_MS);
    }
    const feedback: TnpsFeedback = { uuid, feature: due, rating, feedbackDescription: comment, pileIds: [pileId] };
    await saveTnpsData(feedback).then(thank, tellNotSaved); // after a failure the sheet stays, to try again
    isSaving.current = false;
  }

  return {
    isVisible: !!due && !!question,
    question,
    entry,
    band,
    thanks,
    close,
    rate: (rating: number) => void rate(rating),
    submit: () => void submit(),
    choose: (pileId: TnpsFeedbackPile['id']) => setEntry({ ...entry, pileId }),
    write: (comment: string) => setEntry({ ...entry, comment }),
  };
}
