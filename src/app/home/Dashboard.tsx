import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { listen } from '../../base/events';
import { keptProfile } from '../../base/profile';
import { OpinatHost } from '../../features/engagement/OpinatSurvey/OpinatHost';
import { SuggestionModal } from '../../features/home/DashBoard/SuggestionModal';
import { QuitModal } from '../../features/vitalis/HealthMart/QuitModal';
import { device } from '../../platform/device';
import { keyValueStore } from '../../platform/keyValueStore';
import { getShowLeadValue } from '../../services/requests/homeDashboard';
import { eventBasedPushNotifi } from '../../services/requests/notifications';
import { getProfileDetails } from '../../services/requests/profile';
import { useAuth } from '../../state/AuthProvider';
import { useSetLoading } from '../../state/LoaderProvider';
import { useLocalization } from '../../state/LocalizationProvider';
import { open, resetTo, type Tab } from '../../state/navigation';
import { signedInUuid } from '../../state/session';
import { BottomNavigator } from '../../ui/BottomNavigator/BottomNavigator';
import { ExitAlert } from '../../ui/ExitAlert/ExitAlert';
import { OrvantaToast } from '../../ui/OrvantaToast/OrvantaToast';
import { ToastPopup } from '../../ui/ToastPopup/ToastPopup';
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

/** The page that a signed-in user lives on: four tabs, the profile, and what waits until both are there. */
export default function Dashboard({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const suggestion = useSuggestion();
  const farewell = useFarewell(route.params);
  useProfileLoad();
  useEffect(openHeldOffer, []);

  return (
    <View style={{ flex: 1 }}>
      <BottomNavigator region="bd" data={tolMetaData(translate)} />
      <ToastPopup />
      <OpinatHost />
      <QuitModal
        isVisible={farewell.sheet === 'healthMart'}
        onPressClose={farewell.hide}
        onPressBackdrop={farewell.hide}
        onPressContinue={farewell.hide}
      />
      <SuggestionModal
        isVisible={suggestion.isVisible}
        onExploreMore={suggestion.explore}
        onPressClose={suggestion.dismiss}
        onPressBackdrop={suggestion.dismiss}
      />
      <ExitAlert
        isVisible={farewell.sheet === 'specialist'}
        titleText={translate('freedoctorconsultation', 'quit_modal_title')}
        descriptionText={translate('freedoctorconsultation', 'quit_modal_content')}
        showSecondaryBtn={false}
        primaryButtonText={translate('freedoctorconsultation', 'ok_button')}
        onPressPrimaryButton={farewell.hide}
        onPressClose={farewell.hide}
        onPressBackdrop={farewell.hide}
      />
    </View>
  );
}

/** An offer whose notification was pressed before the login. */
function openHeldOffer() {
  async function openOnce() {
    const notificationId = await keyValueStore.get('@PolicyNotification');
    if (!notificationId) return;
    open('NotificationDetails', { notificationId });
    await keyValueStore.remove('@PolicyNotification');
  }
  openOnce().catch(() => {}); // an unreadable store holds no offer
}

/** Loads the signed-in profile, now and whenever a screen asks for it; a waiting app link then has its page. */
function useProfileLoad() {
  const { setProfile } = useAuth();
  const setLoading = useSetLoading();
  const asked = useRef(0);

  const load = useEffectEvent(async () => {
    asked.current += 1;
    const question = asked.current;
    try {
      const uuid = await signedInUuid();
      eventBasedPushNotifi(uuid, device.os, 'Login').catch(() => {});
      const { data } = await getProfileDetails(uuid);
      if (question !== asked.current || !data || !Object.keys(data).length) return;
      const profile = keptProfile(data);
      setProfile(profile);
      const link = await takeAppLink();
      if (link) await getNavigations(link, profile, setLoading);
    } catch {
      console.log('The profile was not loaded.'); // the one at hand stays
    } finally {
      setLoading(false);
    }
  });

  useEffect(() => {
    void load();
    const stopListening = listen('refreshProfile', () => void load());
    return () => {
      stopListening();
      asked.current += 1; // the session may have ended: an answer still on its way is dropped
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
    const isWanted = answer?.status === 200 && answer.data.showLead === true;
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

/** What features that were left half-way ask to be said here. */
function useFarewell(params: DashboardParams | undefined) {
  const { translate } = useLocalization();
  const [sheet, setSheet] = useState<'healthMart' | 'specialist'>();
  const showToast = useEffectEvent(() =>
    // The text breaks its lines for one width of screen.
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
