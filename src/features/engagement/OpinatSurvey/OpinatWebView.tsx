import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { emit } from '@/base/events';
import { askForReview } from '@/platform/storeReview';
import { mayBeSurveyed } from '@/services/requests/surveys';
import { useLocalization } from '@/state/LocalizationProvider';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';

export type OpinatParam = {
  /** The survey's URL and title, passed by the feature that ended. */
  uri: string;
  title: string;
  waveId: string;
  /** The signed-in user's name. */
  name?: string | null;
  id?: string;
  email?: string | null;
  phone?: string | null;
};

/** Injected to report which stars were pressed. The page renders its content some time after it has loaded. */
const REPORT_STARS = `
setTimeout(() => {
  const report = (element, message) =>
    element?.addEventListener('click', () => window.ReactNativeWebView.postMessage(message));
  report(document.getElementsByClassName('cta')[0], 'submit');
  report(document.getElementById('questions'), 'questionsClicked');
  for (const star of ['1', '2', '3', '4', '5']) report(document.querySelector('img[alt="' + star + '"]'), star);
}, 1500)`;

/** Asks the user to rate a feature, if the survey vendor says that a survey is due. */
export function OpinatWebView({ param }: { param: OpinatParam }) {
  const { uri, title, waveId, name, id = '' } = param;
  const { language } = useLocalization();
  const [isVisible, setIsVisible] = useState(false);
  const stars = useRef('');

  function close() {
    setIsVisible(false);
    stars.current = '';
    emit('refreshOpinatScreen', { uri: '', title: '', showOpinat: false });
  }
  function finish() {
    if (stars.current === '5') void askForReview();
    close();
  }

  const begin = useEffectEvent((mayAsk: boolean) => (mayAsk ? setIsVisible(true) : close()));
  useEffect(() => {
    if (!waveId) return;
    let isLatest = true;
    mayBeSurveyed(waveId, id)
      .catch(() => false)
      .then((mayAsk) => isLatest && begin(mayAsk));
    return () => {
      isLatest = false;
    };
  }, [uri, title, waveId, name, id]);

  const page = `${uri}&idm=${language}&nombre=${encodeURIComponent(name ?? '')}&codi_intern=${encodeURIComponent(id)}`;
  return (
    <ModalWithWebview
      isVisible={isVisible && !!uri}
      title={title}
      hyperlink={page}
      cacheRemoved
      customOpinatScript={REPORT_STARS}
      onMessage={(message) => {
        if (/^[1-5]$/.test(message)) stars.current = message;
      }}
      onPressClose={finish}
      onPressBackdrop={close}
      containerStyle={{ height: '90%' }}
    />
  );
}
