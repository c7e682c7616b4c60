/*
 * Shows one policy with a row of shortcuts above three tabs. The default component resolves which
 * policy to show and hands its number to PolicyPage, where usePolicyData loads the records that
 * decide which shortcuts appear. Tapping a shortcut goes through useShortcutActions, which can
 * call back here to open the payment page or the agent sheet. The rating prompt is shared state:
 * it is switched off when a sheet opens here and must be switched on again when that sheet closes.
 * A pull to refresh raises a counter that remounts the tab pages and retries the requests that
 * failed.
 */
import { type StaticScreenProps, useIsFocused } from '@react-navigation/native';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useEffect, useRef, useState } from 'react';
import { Pressable, RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { TnpsModalView } from '@/features/engagement/TnpsView/TnpsModalView';
import { getAnnualStatement, getBonusStatement, payInformation } from '@/services/requests/customerPortal';
import { getPolicyDetails } from '@/services/requests/policies';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useCousomerPortal } from '@/state/CousomerPortalProvider';
import { useCurrentRoutes } from '@/state/CurrentRoutesProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLeadGen } from '@/state/LeadGenProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { returnTo } from '@/state/navigation';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { TabView } from '@/ui/pages/TabView';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { FontedText } from '@/ui/text/FontedText';
import { CustomerModal } from './CustomerModal';
import { IconCarousel } from './components/IconCarousel';
import { dashboardTabs } from './dashboardTabs';
import { shorcutModalHeightCheck } from './portalFormats';
import { getShortcutIcons, shownShortcuts } from './shortcuts';
import { usePremiumPayment } from './usePremiumPayment';
import { useRatingPrompts } from './useRatingPrompts';
import { useSelectedPolicy } from './useSelectedPolicy';
import { useShortcutActions } from './useShortcutActions';

export type PolicyDashboardParams = {
  policyNumber?: string;
  /** The status as known to the screen that navigates here. */
  status?: string;
  PrevRoute?: 'Home' | 'MyInsurance';
};

/**
 * The title is more than a heading: it also sets the sheet's height, and the exact text 'more
 * policy' makes the sheet receive the list of policies instead of this policy's number.
 */
type SheetContent = { title: string; name?: string };

/** Shows the policy from the route parameters, else the one selected last. */
export default function PolicyDetailsDashboard({ route }: StaticScreenProps<PolicyDashboardParams | undefined>) {
  const selected = useSelectedPolicy(route.params);
  // Undefined means that the selection is not settled yet, so only the blank page is drawn. A null
  // selection goes on to PolicyPage with an empty number, which shows an empty state instead of
  // tabs.
  if (selected === undefined) return <View style={styles.page} />;
  // The key remounts the page when the policy changes, so the open sheet, the refresh counter and
  // the loaded records of one policy are not carried over to the next.
  return <PolicyPage key={selected?.policyNumber} policyNumber={selected?.policyNumber ?? ''} />;
}

/** A policy's shortcuts and its three tabs. */
function PolicyPage({ policyNumber }: { policyNumber: string }) {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { tnpsPopupVisible, showTnpsPopup } = useTnpsPopup();
  const isFocused = useIsFocused();
  const payment = usePremiumPayment();
  const navigationBack = useWayBack();

  const { policies, askAgain, info, bonusStatement, annualStatement } = usePolicyData(policyNumber);

  // Counts the refreshes. It serves as the React key of the tab pages, so raising it from 0 to 1
  // discards them and mounts new ones that load again.
  const [visit, setVisit] = useState(0);

  const [sheet, setSheet] = useState<SheetContent & { isVisible: boolean }>({ title: '', isVisible: false });
  // An empty string means that nothing was picked in the sheet yet. The first policy of the list
  // is then passed as the selected one.
  const [chosenPolicy, choosePolicy] = useState('');
  /** The rating prompt is suppressed while a sheet is open. */
  function showSheet(content: SheetContent) {
    setSheet({ ...content, isVisible: true });
    showTnpsPopup(false);
  }
  function hideSheet() {
    // Only the visibility changes. The title and name stay, because the height and the data of the
    // sheet depend on them and would change while it is still closing.
    setSheet((shown) => ({ ...shown, isVisible: false }));
    showTnpsPopup(true);
  }
  function chooseAnother() {
    linkClick();
    // Gives a list that failed to load another chance just as the user needs it. Clearing the
    // earlier choice next brings back the first policy as the preselected one.
    askAgain();
    choosePolicy('');
    showSheet({ title: 'more policy' });
  }
  function hidePayment() {
    // Closes the sheet through the payment hook's own handler, then undoes the suppression from
    // pay() below. It is passed after the spread of payment.sheet, so it replaces the hook's
    // handler; without it the rating prompt would stay suppressed.
    payment.sheet.onPressClose();
    showTnpsPopup(true);
  }
  const follow = useShortcutActions(
    policyNumber,
    { bonusStatement, annualStatement },
    {
      // Opening the payment page bypasses showSheet, so the rating prompt has to be suppressed
      // here separately.
      pay(page) {
        payment.pay(page);
        showTnpsPopup(false);
      },
      showAgent: ({ title, name }) => showSheet({ title, name }),
    },
  );

  const shortcuts = getShortcutIcons({ ...info, policyNumber }, translate);
  // The flag has to tell "loading" from "none". While info is undefined the flag is undefined;
  // when info is null, or is loaded without a policyStatusFlag, the flag is null.
  const known = { bonusStatement, annualStatement, statusFlag: info && (info.policyStatusFlag ?? null) };
  function refresh() {
    // Remounts the tab pages. The records held by this page are requested again only where they
    // failed, so a bonus statement that has loaded stays as it is.
    setVisit(visit + 1);
    askAgain();
  }
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('customerportal', 'heading_policy_details_home')}
        onPressBack={navigationBack}
        showCloseButton={false}
      />
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={refresh} />}
        style={styles.top}
        contentContainerStyle={styles.topContent}
      >
        <View style={styles.line}>
          {!!info?.policyStatusColorFlag && (
            <View style={[styles.dot, { backgroundColor: info.policyStatusColorFlag }]} />
          )}
          <FontedText text={policyNumber} style={styles.number} />
          <Pressable
            role="button"
            onPress={chooseAnother}
            style={({ pressed }) => [styles.switcher, pressed && { opacity: 0.5 }]}
          >
            <FontedText text={translate('customerportal', 'more_policy')} color={COLORS.blue2} style={styles.more} />
            <ChevronDown size={20} color={COLORS.blue2} />
          </Pressable>
        </View>
        <IconCarousel data={shownShortcuts(shortcuts, known)} len={4} onClickHandler={follow} />
      </ScrollView>
      <PolicyTabs policyNumber={policyNumber} visit={visit} />
      <CustomerModal
        isVisible={sheet.isVisible}
        title={sheet.title}
        name={sheet.name}
        height={shorcutModalHeightCheck(sheet.title)}
        setShowPopup={hideSheet}
        onPressClose={hideSheet}
        onPressBackdrop={hideSheet}
        nagivationPolicyData={sheet.title === 'more policy' ? policies : { policyNumber }}
        selectedPolicy={chosenPolicy || policies?.[0]?.policyNumber}
        setSelectedPolicy={choosePolicy}
      />
      <ModalWithWebview
        {...payment.sheet}
        executeJavascript={false}
        onPressClose={hidePayment}
        onPressBackdrop={hidePayment}
      />
      {tnpsPopupVisible && isFocused && <TnpsModalView />}
      <ToastPopup />
    </View>
  );
}

/** The selected tab is kept here, so that a change of tabs renders nothing above. A new `visit` reloads the pages. */
function PolicyTabs({ policyNumber, visit }: { policyNumber: string; visit: number }) {
  const { translate } = useLocalization();
  const [tab, setTab] = useState(0);
  // Has to stay above the early return, since React needs the same hooks in the same order on each
  // render.
  useRatingPrompts(tab);
  if (!policyNumber) return <ListState />;
  return (
    <TabView
      onChangeTab={setTab}
      tabs={dashboardTabs.map(({ key, label, Page }) => ({
        key,
        label: translate('customerportal', label),
        page: <Page key={visit} policyNumber={policyNumber} />,
      }))}
    />
  );
}

/** Loads the policy's records and the user's other policies, and shares the policy with screens opened from here. */
function usePolicyData(policyNumber: string) {
  const { profile } = useAuth();
  const { setPar } = useCousomerPortal();
  // An empty number becomes undefined as the key of the three loads for the policy. Their results
  // are then reported as null below, not as loading.
  const key = policyNumber || undefined;
  const uuid = profile?.uuid;
  // The key is the profile itself, but only once it has a uuid. The fallback to an empty string is
  // there for the type checker, as the key is falsy without a uuid.
  const policies = useQuietLoad(uuid && profile, async () => (await getPolicyDetails(uuid ?? '')).data.data);
  // A response without a record becomes null, which keeps it apart from undefined, the value while
  // loading.
  const info = useQuietLoad(key, async () => (await payInformation(policyNumber)).data.data ?? null);
  // Builds the loader for either statement. A falsy status counts as no statement even if data
  // came with it, and so does a true status without data: both give null.
  const statement = (ask: typeof getBonusStatement) => async () => {
    const { status, data } = (await ask(policyNumber)).data;
    return (status && data) || null;
  };
  const bonus = useQuietLoad(key, statement(getBonusStatement));
  const annual = useQuietLoad(key, statement(getAnnualStatement));
  useEffect(() => {
    // An empty number is not shared, so it can't overwrite a policy that was shared before.
    if (policyNumber) setPar(policyNumber);
  }, [policyNumber, setPar]);
  /** Undefined while it loads. */
  const known = <Data,>({ data, hasFailed }: { data?: Data; hasFailed: boolean }) =>
    data ?? (hasFailed || !policyNumber ? null : data);
  // For the three records, undefined means loading and null means absent, failed or no policy. The
  // list of policies falls back to an empty array after a failure instead of null.
  return {
    policies: policies.data ?? (policies.hasFailed ? [] : undefined),
    /** Retries the failed requests. */
    askAgain() {
      // Requests without a failure are skipped. The reloads run side by side and nobody waits for
      // them.
      for (const { hasFailed, reload } of [policies, info, bonus, annual]) if (hasFailed) void reload();
    },
    info: known(info),
    bonusStatement: known(bonus),
    annualStatement: known(annual),
  };
}

/** Goes back to the tab that the user came from. This screen may be the only one in the stack. */
function useWayBack() {
  const { setExitNav } = useLeadGen();
  const { previousRoutes } = useCurrentRoutes();
  const isFocused = useIsFocused();
  // Remembers the last of the two tabs that was seen as the previous route. Other routes don't
  // overwrite it, so a visit to a deeper screen keeps the way back, and Home is the default. As a
  // ref it changes without a render.
  const origin = useRef<'Home' | 'My Insurance'>('Home');
  useEffect(() => {
    if (previousRoutes === 'Home' || previousRoutes === 'My Insurance') origin.current = previousRoutes;
  }, [previousRoutes]);
  // Runs at mount and again at each change of focus, in either direction.
  useEffect(() => setExitNav('dashboard'), [isFocused]);

  // The ref is read when the user presses back, not when the handler is made, so the latest origin
  // counts.
  return () => returnTo(origin.current);
}

/**
 * With flexGrow and flexShrink at 0, the upper scroll view takes the height of its content and
 * leaves the rest of the page to the tabs.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  top: { flexGrow: 0, flexShrink: 0 },
  topContent: { paddingBottom: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', paddingHorizontal: 16, paddingVertical: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, marginRight: 8 },
  number: { ...fontStyles.h3, flexGrow: 1 },
  switcher: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  more: textStyles.bold,
});
