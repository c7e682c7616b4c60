/*
 * Ends the discount steps with a success page and, for some members, an upgrade sheet on top of
 * it. The button tracks the press, emits the survey event and goes home; the back key goes home
 * directly. UpgradeOffer works on its own: it reads the profile, decides whether there is anything
 * to offer and keeps its visibility in local state.
 */
import { useState } from 'react';
import { DAY_FIRST, dayOf } from '@/base/dates';
import { emit } from '@/base/events';
import { LifeCardUrl, LifeCardWaveId } from '@/services/surveyLinks';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useBackKey } from '@/state/hooks/useBackKey';
import { useTimeout } from '@/state/hooks/useTimeout';
import { translateComputed, useLocalization } from '@/state/LocalizationProvider';
import { open, returnTo } from '@/state/navigation';
import { FeedbackSplashScreen } from '@/ui/pages/FeedbackSplashScreen/FeedbackSplashScreen';
import { ExitAlert } from '@/ui/sheets/ExitAlert';

/**
 * Built once at module level, as nothing in it depends on the member or the claim.
 */
const survey = { uri: LifeCardUrl, title: 'Rate Life Card', showOpinat: true, waveId: LifeCardWaveId };
/**
 * Defined outside the component, so useBackKey gets the same function on each render, and the
 * button shares it.
 */
const goHome = () => returnTo('Home');

/** Confirms the discount. Going back to the steps is blocked, so that it cannot be claimed twice. */
export default function FinalLifeScreen() {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  useBackKey(goHome);
  return (
    <>
      <FeedbackSplashScreen
        iconImage={require('./pictures/callUs.svg')}
        headingText={translate('lifecarddiscount', 'final_content_title').replace('\n', ' ')}
        descriptionText={translate('lifecarddiscount', 'final_content_description')}
        primaryBtnText={translate('lifecarddiscount', 'go_to_home_button')}
        onPressPrimary={() => {
          void linkClick('Go to Home', 'tolmar:lifecard:discount details verified:go to home');
          emit('refreshOpinatScreen', survey);
          goHome();
        }}
      />
      <UpgradeOffer />
    </>
  );
}

/** Shown to members whose card expires with their temporary tier. */
function UpgradeOffer() {
  const { translate } = useLocalization();
  const { elevatedMembership, policyNumber } = useAuth().profile ?? {};
  // The loose comparison covers both null and undefined. A member with a policy number gets no
  // tier here and therefore no offer.
  const tier = policyNumber == null ? elevatedMembership?.elevatedMembership : undefined;
  const [isVisible, setIsVisible] = useState(false);
  // Opens the sheet half a second after mounting, so the confirmation is seen first. The hook has
  // to stay above the early return, because React requires the same hooks in each render.
  useTimeout(() => setIsVisible(true), 500);
  if (!tier) return null;

  const until = elevatedMembership?.elevatedMembershipExpiryDate;
  // Falls back in steps: a date that can be read is written like March 5, 2030, one that cannot is
  // shown as received, and a missing one becomes an empty text.
  const date = dayOf(until, DAY_FIRST)?.format('MMMM D, YYYY') ?? until ?? '';
  // Translation keys are in lower case, so a tier 'Gold' looks up 'gold'.
  const tierName = translateComputed(translate, 'lifecarddiscount', tier.toLowerCase());
  // The placeholder is filled through a function further down, because replaceAll would interpret
  // signs such as $& in a plain replacement string.
  const introduction = translate('lifecarddiscount', 'exit_alert_description_part_1');
  const close = () => setIsVisible(false);
  return (
    <ExitAlert
      isVisible={isVisible}
      modalHeight="auto"
      titleText={translate('lifecarddiscount', 'exit_alert_title_text')}
      descriptionText={`${introduction.replaceAll('{elevatedMembership}', () => tierName)}**${date}**${translate('lifecarddiscount', 'exit_alert_description_part_2')}`}
      showSecondaryBtn={false}
      primaryButtonText={translate('lifecarddiscount', 'exit_alert_button_text')}
      onPressPrimaryButton={() => {
        // Hidden before leaving, so that the sheet is not still open if the user comes back to
        // this screen.
        close();
        open('GetMore', { routeName: 'LifeCard' });
      }}
      onPressClose={close}
    />
  );
}
