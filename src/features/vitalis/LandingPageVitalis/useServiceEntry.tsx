/*
 * Carries a card press through to its destination. `enter` looks up the card's rule, waits for the
 * target, and then picks one of three ways: the consultation sheets, a route, or the web page
 * sheet. The hook returns the press handler along with the sheets, which the caller must render
 * for the last-mentioned and consultation paths to be visible.
 */
import { useState } from 'react';
import { logs } from '@/base/log';
import { checkValidation } from '@/features/shared/EntryRules/checkValidation';
import { useKnownConsultation } from '@/features/vitalis/FreeDoctorConsultation/useKnownConsultation';
import { HIDE_PARTNER_HEADER } from '@/features/vitalis/HealthMart/hidePartnerHeader';
import { QuitModal } from '@/features/vitalis/HealthMart/QuitModal';
import type { CarePathwayCard } from '@/services/requests/carePathways';
import { getUserActivityClick } from '@/services/requests/userActivity';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, openByName } from '@/state/navigation';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { cardNavigationData, clickOfCard } from './cardNavigationData';

/** Opens a card's service: a screen, an in-app web page, or a consultation's disclaimer. */
export function useServiceEntry() {
  const { profile } = useAuth();
  const { translate } = useLocalization();
  const { pageView } = useAnalytics();
  const oneAtATime = useOneAtATime();
  const { show: showPage, hide: hidePage, sheet } = useWebPage();
  // `AccessTreatment` targets are handed to this hook, which asks for consent before going on. The
  // script is passed along for its booking page.
  const consultation = useKnownConsultation(
    (isBooking) =>
      isBooking
        ? pageView('SpecialistDoctorConsultation', 'Vitalis')
        : pageView('Vitalis', 'SpecialistDoctorConsultation'),
    HIDE_PARTNER_HEADER,
  );
  const [hasQuitMart, setHasQuitMart] = useState(false);
  // Whether the member has used the health mart; it decides both how the cost calculator opens and
  // what follows when it closes.
  const { resultHealthMart } = checkValidation(profile);

  // The card's `url` field holds its key, not an address. A key without a rule ends here silently.
  async function enter({ url: key }: CarePathwayCard, isStillOpen: () => boolean) {
    const entry = cardNavigationData(profile).find((known) => known.key === key);
    if (!entry) return;
    const { name, url, data = {} } = await entry.getNavigation();
    // Finding the target can involve a request, so the page may have been left meanwhile; then
    // nothing opens and no click is logged.
    if (!isStillOpen()) return;
    // This must come before the general route case, since `AccessTreatment` is also a route name
    // and would otherwise skip the consent.
    if (name === 'AccessTreatment') consultation.enter(data);
    else if (name) openByName(name, data);
    else if (entry.key !== 'medicine_cost_calculator' || resultHealthMart) showPage(url);
    else open('HealthMartSplash', {});

    const click = clickOfCard(entry.key);
    // Logging neither delays the opening nor reports a failure to the user.
    if (click && profile?.uuid) getUserActivityClick(profile.uuid, click).catch(() => {});
  }

  function closePage() {
    hidePage();
    const text1 = translate('healthmart', 'quit_modal_text');
    // The toast follows the hiding of the sheet by 100 ms instead of being shown in the same step.
    if (resultHealthMart) setTimeout(() => OrvantaToast.show({ type: 'info', text1 }), 100);
    else setHasQuitMart(true);
  }

  const sheets = (
    <>
      {consultation.sheets}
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
    // A failed lookup, such as an unavailable assessment state, is logged here and leaves the user
    // on the page.
    onPressCard: (card: CarePathwayCard) =>
      oneAtATime((isStillOpen) => enter(card, isStillOpen)).catch(logs('The way to the service was not found.')),
    sheets,
  };
}
