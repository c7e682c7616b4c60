import { useState } from 'react';
import { bookAppointmentEndpoint } from '../../../base/partnerPages';
import type { CarePathwayCard } from '../../../services/requests/carePathways';
import { getUserActivityClick } from '../../../services/requests/userActivity';
import { useAnalytics } from '../../../state/AnalyticsProvider';
import { useAuth } from '../../../state/AuthProvider';
import { useLocalization } from '../../../state/LocalizationProvider';
import { open, openByName } from '../../../state/navigation';
import { useOneAtATime } from '../../../state/useOneAtATime';
import { ModalWithWebview } from '../../../ui/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '../../../ui/ModalWithWebview/useWebPage';
import { OrvantaToast } from '../../../ui/OrvantaToast/OrvantaToast';
import { checkValidation } from '../../home/DashBoard/checkValidation';
import { DisclaimerModal } from '../FreeDoctorConsultation/DisclaimerModal';
import { QuitModal } from '../HealthMart/QuitModal';
import { cardNavigationData, clickOfCard } from './cardNavigationData';

/** The booking page repeats the app's own header and way home. */
const HIDE_PARTNER_HEADER = `
setTimeout(() => {
  const parts = [document.getElementsByClassName('jss2')[0], ...['mawc', 'home-card'].map((id) => document.getElementById(id))];
  for (const part of parts) if (part) part.style.visibility = 'hidden';
}, 1000)`;

/** Opens the service behind a card: a screen, a page inside the app, or first the disclaimer of a consultation. */
export function useServiceEntry() {
  const { profile } = useAuth();
  const { translate } = useLocalization();
  const { pageView } = useAnalytics();
  const oneAtATime = useOneAtATime();
  const { show: showPage, hide: hidePage, sheet } = useWebPage();
  const [consultation, setConsultation] = useState<{ nextRoute?: string }>();
  const [hasQuitMart, setHasQuitMart] = useState(false);
  const { resultHealthMart } = checkValidation(profile);

  async function enter({ url: key }: CarePathwayCard) {
    const entry = cardNavigationData(profile).find((known) => known.key === key);
    if (!entry) return;
    const { name, url, data = {} } = await entry.getNavigation();
    if (name === 'AccessTreatment') setConsultation(data);
    else if (name) openByName(name, data);
    else if (entry.key !== 'medicine_cost_calculator' || resultHealthMart) showPage(url);
    else open('HealthMartSplash', {});

    const click = clickOfCard(entry.key);
    if (click && profile?.uuid) getUserActivityClick(profile.uuid, click).catch(() => {});
  }

  function consent() {
    setConsultation(undefined);
    const mode = consultation?.nextRoute;
    if (mode) return open('DoctorSelectMember', { title: mode, prevRouteFreeDoctor: 'dashboard' });
    pageView('SpecialistDoctorConsultation', 'Vitalis');
    showPage(bookAppointmentEndpoint);
  }

  function closePage() {
    hidePage();
    const say = (text1: string) => setTimeout(() => OrvantaToast.show({ type: 'info', text1 }), 100);
    if (sheet.hyperlink === bookAppointmentEndpoint) {
      say(translate('dashboard', 'toastPopup_text'));
      pageView('Vitalis', 'SpecialistDoctorConsultation');
    } else if (resultHealthMart) say(translate('healthmart', 'quit_modal_text'));
    else setHasQuitMart(true);
  }

  const sheets = (
    <>
      <DisclaimerModal
        isVisible={!!consultation}
        onPressClose={() => setConsultation(undefined)}
        onPressBackdrop={() => setConsultation(undefined)}
        onPressContinue={consent}
      />
      <ModalWithWebview {...sheet} customScript={HIDE_PARTNER_HEADER} onPressClose={closePage} />
      <QuitModal
        isVisible={hasQuitMart}
        onPressClose={() => setHasQuitMart(false)}
        onPressBackdrop={() => setHasQuitMart(false)}
        onPressContinue={() => setHasQuitMart(false)}
      />
    </>
  );
  return {
    onPressCard: (card: CarePathwayCard) =>
      oneAtATime(() => enter(card)).catch(() => console.log('The way to the service was not found.')),
    sheets,
  };
}
