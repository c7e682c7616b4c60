import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { listen } from '@/base/events';
import { logs } from '@/base/log';
import { keptProfile } from '@/base/profile';
import { OpinatHost } from '@/features/engagement/OpinatSurvey/OpinatHost';
import { requestPoliciesEarly } from '@/features/home/DashBoard/earlyPolicies';
import { SuggestionModal } from '@/features/home/DashBoard/SuggestionModal';
import { ConsultationQuitNotice } from '@/features/vitalis/FreeDoctorConsultation/ConsultationQuitNotice';
import { QuitModal } from '@/features/vitalis/HealthMart/QuitModal';
import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';
import { getShowLeadValue } from '@/services/requests/homeDashboard';
import { eventBasedPushNotifi } from '@/services/requests/notifications';
import { getProfileDetails } from '@/services/requests/profile';
import { useAuth } from '@/state/AuthProvider';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, resetTo, type Tab } from '@/state/navigation';
import { setProfileLoadFailed } from '@/state/profileLoad';
import { signedInUuid } from '@/state/session';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { BottomNavigator } from '@/ui/pages/BottomNavigator';
import { takeAppLink } from '../appLink';
import { getNavigations } from './getNavigations';
import { tolMetaData } from './tolMetaData';

export type DashboardParams = {
  screen?: Tab;
  /** The health mart was left with a cart. */
  showQuitModal?: boolean;
  showToast?: boolean;
  showSpecialistQuitModal?: boolean;
};
type Props = StaticScreenProps<DashboardParams | undefined>;

/** The signed-in user's main screen: hosts the four tabs, loads the profile, then opens pending links and offers. */
export default function Dashboard({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const suggestion = useSuggestion();
  const farewell = useFarewell(route.params);
  useEarlyPolicies();
  useProfileLoad();
  useEffect(openHeldOffer, []);

  return (
    <View style={{ flex: 1 }}>
      <BottomNavigator region="bd" data={tolMetaData(translate)} />
      <ErrorBoundary isOverlay>
        <ToastPopup />
      </ErrorBoundary>
      <ErrorBoundary isOverlay>
        <OpinatHost />
      </ErrorBoundary>
      <ErrorBoundary isOverlay>
        <QuitModal
          isVisible={farewell.sheet === 'healthMart'}
          onPressClose={farewell.hide}
          onPressBackdrop={farewell.hide}
          onPressContinue={farewell.hide}
        />
      </ErrorBoundary>
      <ErrorBoundary isOverlay>
        <SuggestionModal
          isVisible={suggestion.isVisible}
          onExploreMore={suggestion.explore}
          onPressClose={suggestion.dismiss}
          onPressBackdrop={suggestion.dismiss}
        />
      </ErrorBoundary>
      <ErrorBoundary isOverlay>
        <ConsultationQuitNotice isVisible={farewell.sheet === 'specialist'} onClose={farewell.hide} />
      </ErrorBoundary>
    </View>
  );
}

/** Opens an offer whose notification was tapped before login. */
function openHeldOffer() {
  async function openOnce() {
    const notificationId = await keyValueStore.get('@PolicyNotification');
    if (!notificationId) return;
    open('NotificationDetails', { notificationId });
    await keyValueStore.remove('@PolicyNotification');
  }
  openOnce().catch(() => {}); // a storage error counts as no offer
}

/** At launch, loads the policies in parallel with the profile. With a profile, the home tab may have requested them already. */
function useEarlyPolicies() {
  const { profile } = useAuth();
  const start = useEffectEvent(() => (profile ? undefined : requestPoliciesEarly()));
  useLayoutEffect(() => start(), []);
}

async function fetchProfile() {
  const uuid = await signedInUuid();
  eventBasedPushNotifi(uuid, device.os, 'Login').catch(() => {});
  const { data } = await getProfileDetails(uuid);
  return data.uuid ? keptProfile(data) : undefined;
}

/** Loads the profile on mount and whenever a screen requests it, then opens a pending app link. */
function useProfileLoad() {
  const { setProfile } = useAuth();
  const setLoading = useSetLoading();
  const asked = useRef(0);

  /** Every section reloads for a new profile object, so one that equals the login's is set only when `isForced`. */
  const load = useEffectEvent(async (isForced: boolean) => {
    asked.current += 1;
    const turn = asked.current;
    setProfileLoadFailed(false);
    const loaded = await fetchProfile().catch(() => undefined); // on failure the current profile stays
    if (turn !== asked.current) return;
    setLoading(false);
    if (!loaded) return setProfileLoadFailed(true);
    setProfile((current) => (!isForced && JSON.stringify(current) === JSON.stringify(loaded) ? current : loaded));
    await takeAppLink()
      .then((link) => (link ? getNavigations(link, loaded, setLoading) : undefined))
      .catch(logs('The app link was not opened.'));
  });

  useEffect(() => {
    void load(false);
    const stopListening = listen('refreshProfile', () => void load(true));
    return () => {
      stopListening();
      asked.current += 1; // the session may have ended: ignore a response still in flight
    };
  }, []);
}

/** After a good result of a health check: whether to suggest the insurer's other offers. */
function useSuggestion() {
  const { profile } = useAuth();
  const [isVisible, setVisible] = useState(false);
  const [isSurveyOpen, setSurveyOpen] = useState(false); // one sheet after the other
  const endSuggestion = () => void keyValueStore.set('@suggestionModal', 'false').catch(() => {});

  const check = useEffectEvent(async () => {
    const isDue = (await keyValueStore.get('@suggestionModal').catch(() => null)) === 'true';
    if (!isDue || !profile?.uuid) return;
    const answer = await getShowLeadValue(profile.uuid).catch(() => undefined);
    const isWanted = answer?.status === 200 && answer.data.showLead;
    setVisible(isWanted);
    if (!isWanted) endSuggestion();
  });
  useEffect(() => listen('refreshSuggestionModal', () => void check()), []);
  useEffect(() => listen('refreshOpinatScreen', ({ showOpinat }) => setSurveyOpen(showOpinat)), []);

  function dismiss() {
    setVisible(false);
    endSuggestion();
  }
  function explore() {
    const back = { nav: 'dashboard', tab: { screen: 'Vitalis' } };
    if (profile?.membershipType === 'Premium') resetTo('LeadGenForm', { membership: 'Premium', ...back });
    else resetTo('GetMore', { membership: 'Premium', ...back });
    dismiss();
  }
  return { isVisible: isVisible && !isSurveyOpen, dismiss, explore };
}

/** Shows the message of a feature that the user left unfinished. */
function useFarewell(params: DashboardParams | undefined) {
  const { translate } = useLocalization();
  const [sheet, setSheet] = useState<'healthMart' | 'specialist'>();
  const showToast = useEffectEvent(() =>
    // The text has hard line breaks that suit only one screen width.
    OrvantaToast.show({ type: 'info', text1: translate('healthmart', 'quit_modal_text').replace('\n', ' ') }),
  );

  useEffect(() => {
    if (params?.showQuitModal) return setSheet('healthMart');
    if (params?.showToast) {
      const timer = setTimeout(showToast, 100);
      return () => clearTimeout(timer);
    }
    if (params?.showSpecialistQuitModal) setSheet('specialist');
  }, [params]);

  return { sheet, hide: () => setSheet(undefined) };
}
