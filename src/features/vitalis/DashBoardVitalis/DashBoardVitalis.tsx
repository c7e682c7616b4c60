/*
 * Loads the care pathways and membership plans for the current profile and shows them on one
 * screen. The strip's index is the state the page turns on: links in the introduction move it
 * through strip.go, and the details below follow. The page cannot exist without the pathways, so
 * their failure puts a retry in its place, while the plans only feed the modal, which is told
 * about their loading and failure separately.
 */
import { type StaticScreenProps, useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { logs } from '@/base/log';
import { fontFamily } from '@/base/theme/theme';
import { MembershipPlansModal } from '@/features/vitalis/MembershipPlans/MembershipPlansModal';
import { getCarePathWay, getViewDetailsData } from '@/services/requests/carePathways';
import { useAuth } from '@/state/AuthProvider';
import { useIsStillOpen } from '@/state/hooks/useIsStillOpen';
import { useLoad, useQuietLoad } from '@/state/hooks/useLoad';
import { useLeadGen } from '@/state/LeadGenProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, openByName } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { HeaderAnimatedTol } from '@/ui/headers/HeaderAnimatedTol';
import { TouchGuard } from '@/ui/pages/Appear/TouchGuard';
import { useInsets } from '@/ui/pages/useInsets';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { FontedText } from '@/ui/text/FontedText';
import { PathInfoData } from './components/PathInfoData';
import { PathwayStrip } from './components/PathwayStrip';
import { getViewDetailsPlansData } from './getViewDetailsPlansData';
import { pathwayPages } from './pathwayPages';
import { serviceRoute } from './serviceRoute';
import { usePageStrip } from './usePageStrip';

type Props = StaticScreenProps<
  { /** 0 introduces the programme, 1 to 4 are its pathways. */ page?: number } | undefined
>;

/**
 * A response without carePathways throws on the first read; the rejected promise is what makes the
 * screen show its error state with a retry.
 */
async function loadPathways(uuid: string) {
  const { carePathways } = (await getCarePathWay(uuid)).data;
  return { about: carePathways.about, pages: pathwayPages(carePathways) };
}

/**
 * The server's list is read by position, premium first and standard second. The keys of the result
 * match details.of, which picks the plans for the modal.
 */
async function loadPlans(uuid: string) {
  const [premium, standard] = (await getViewDetailsData(uuid)).data.viewDetails.membershipType;
  return { Premium: getViewDetailsPlansData(premium), Standard: getViewDetailsPlansData(standard) };
}

/** Explains the health programme: its care pathways, and what each membership gives. */
export default function DashBoardVitalis({ route }: Props): React.JSX.Element {
  const { profile } = useAuth();
  const { translate } = useLocalization();
  const uuid = profile?.uuid;
  // The cast holds only if the loader is not run before the profile has a uuid.
  const pathways = useLoad(uuid, () => loadPathways(uuid as string));
  const plans = useQuietLoad(uuid, () => loadPlans(uuid as string));
  // Sixty percent of the window, rounded to a whole number: 390 gives 234. The strip's state and
  // its view must get the same width, or scroll offsets and pages would no longer match.
  const pageWidth = Math.round(useWindowDimensions().width * 0.6);
  const strip = usePageStrip(route.params?.page ?? 0, pageWidth);
  // The chosen membership survives hiding, so the modal keeps its content while it closes.
  const [details, setDetails] = useState({ isVisible: false, of: 'Premium' as 'Standard' | 'Premium' });
  const { show: showPage, sheet: page } = useWebPage();
  const { bottom } = useInsets();
  const isStillOpen = useIsStillOpen();
  useExit();

  const hideDetails = () => setDetails({ ...details, isVisible: false });
  function upgrade() {
    hideDetails();
    // This reads details as it was in the current render, so the membership is still the one shown
    // although hideDetails ran first.
    open('LeadGenForm', { membership: details.of });
  }
  // The lookup is asynchronous, so the user may have left by the time it resolves; isStillOpen
  // then prevents a late navigation. An empty result opens nothing. The log handler covers a
  // rejected serviceRoute only, not an error thrown while opening.
  const enter = (name: string) =>
    serviceRoute(name, profile).then(
      (found) => found && isStillOpen() && openByName(found),
      logs('The way to the service was not found.'),
    );
  const upgradeText = translate('carepathway', 'upgrade_membership_button');
  // Until the pathways arrive or fail, the scroll view stays empty. Keying TouchGuard by the index
  // mounts a fresh one whenever the page changes.
  return (
    <HeaderAnimatedTol
      title={translate('carepathway', 'heading')}
      shrinkHeader
      isProgressBar={false}
      showBackBtn
      backHandler={goBack}
    >
      <ScrollView
        testID="healthVitalisDetails-scroll-view"
        contentContainerStyle={[styles.content, { paddingBottom: 24 + bottom }]}
      >
        {pathways.data ? (
          <>
            <FontedText text={translate('carepathway', 'title').trim()} style={styles.title} />
            <PathwayStrip pages={pathways.data.pages} pageWidth={pageWidth} strip={strip} />
            <View style={styles.page}>
              <PathInfoData
                index={strip.index}
                aboutPathInfo={pathways.data.about}
                profile={profile}
                pathWayData={pathways.data.pages}
                onLinkPress={strip.go}
                onViewDetails={(tier) =>
                  setDetails({ isVisible: true, of: tier === 'PREMIUM' ? 'Premium' : 'Standard' })
                }
                onServiceClick={({ name }) => enter(name)}
              />
              {strip.index > 0 && (
                <OrvantaButton isFullWidth text={upgradeText} testID="subumitBtn" onPress={() => open('GetMore')} />
              )}
              <TouchGuard key={strip.index} />
            </View>
          </>
        ) : (
          pathways.hasFailed && <ListState hasFailed onRetry={pathways.reload} />
        )}
      </ScrollView>
      <MembershipPlansModal
        isVisible={details.isVisible}
        showCloseButton
        onPressClose={hideDetails}
        modalContent={plans.data?.[details.of]}
        loading={{ isLoading: !plans.data && !plans.hasFailed, hasFailed: plans.hasFailed, onRetry: plans.reload }}
        onClickBulletItem={({ url }) => showPage(url ?? undefined)}
        showPrimaryBtn
        primarBtnText={upgradeText}
        onPressPrimary={upgrade}
      />
      <ModalWithWebview {...page} executeJavascript={false} />
    </HeaderAnimatedTol>
  );
}

/**
 * Makes lead forms started here return here. Runs after every render, because the previous screen sets itself as the
 * exit while this one opens.
 */
function useExit() {
  const { setExitNav } = useLeadGen();
  const isFocused = useIsFocused();
  useEffect(() => {
    // A screen covered by another can stay mounted and render again, so without this check it
    // could take the exit back from the one on top.
    if (isFocused) setExitNav('DashBoardVitalis');
  });
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingTop: 16 },
  title: {
    marginBottom: 12,
    fontFamily: fontFamily.NotoSans.Regular,
    fontSize: 16,
    lineHeight: 22,
    textAlign: 'center',
  },
  page: { paddingHorizontal: 16, paddingTop: 24, gap: 16 },
});
