/*
 * Collects a name, a region, a mobile number and an email address and sends them as a lead.
 * useLeadForm holds the entries and their checks, useRegions supplies the region list and
 * useSending makes the request; the component connects the three. On submit, the entries must pass
 * their checks before leadEnquiry builds the request from them. The outcome then opens
 * LeadGenFeedBack or goes to notSaved, in which case the user stays on the form.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Keyboard, type ScrollView, StyleSheet } from 'react-native';
import { typedMobileNumber } from '@/base/mobileNumber';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { responseOf } from '@/services/failure';
import { getLocations, type LeadEnquiry, saveLeadGen } from '@/services/requests/leadGeneration';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useAuth } from '@/state/AuthProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useOpener } from '@/state/hooks/useOpener';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open, returnTo } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { useNotSaved } from '@/ui/feedback/OrvantaToast/useNotSaved';
import { ToastPopup } from '@/ui/feedback/ToastPopup';
import { Input } from '@/ui/fields/Input/Input';
import { HeaderAnimatedTolV2 } from '@/ui/headers/HeaderAnimatedTolV2/HeaderAnimatedTolV2';
import { KeyboardRoom } from '@/ui/pages/KeyboardRoom';
import { PageFoot } from '@/ui/pages/PageFoot';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { DropDownLocationSearch } from './components/DropDownLocationSearch';
import { QuitAlert } from './components/QuitAlert';
import { TermsAndConditionModal } from './components/TermsAndConditionModal';
import { type LeadGenFormParams, leadEnquiry } from './leadEnquiry';
import { useFailedSubmit, useLeadForm } from './useLeadForm';

type Props = StaticScreenProps<LeadGenFormParams | undefined>;

/** Asks an associate of the insurer to call the user. */
export default function LeadGenForm({ route }: Props): React.JSX.Element {
  const params = route.params ?? {};
  const { translate } = useLocalization();
  // Used twice: it goes into the lead, and quit compares it with VendorCard.
  const opener = useOpener('LeadGenForm');
  // One state for both sheets, so they can't be open together; undefined means neither is.
  const [sheet, setSheet] = useState<'terms' | 'quit'>();
  const closeSheet = () => setSheet(undefined);
  // The header receives this ref as scrollRef, which lets submit scroll the page.
  const page = useRef<ScrollView>(null);
  const { firstName, lastName, location, mobileNumber, email, values } = useLeadForm();
  const regions = useRegions();
  const send = useSending();
  // Undefined without a profile; submit does not require it.
  const uuid = useAuth().profile?.uuid;

  function submit() {
    Keyboard.dismiss();
    // filter calls check on all five entries, where every would stop at the first failure and
    // leave the later ones unchecked.
    const wrong = [firstName, lastName, location, mobileNumber, email].filter((entry) => !entry.check());
    // The names stand at the top and may be scrolled out of view. If only the email is wrong, the
    // page stays where it is.
    if (wrong.includes(firstName) || wrong.includes(lastName)) page.current?.scrollTo({ y: 0 });
    // One wrong entry is enough to hold back the lead.
    if (!wrong.length) void send(leadEnquiry(values, params, uuid, opener));
  }

  // The order of the cases matters. An explicit nav wins, together with its tab, even if
  // previousRoutes is set too. Next, previousRoutes or the opener VendorCard leads to the
  // dashboard, and in the remaining cases the user goes one step back.
  function quit() {
    if (params.nav) returnTo(params.nav, params.tab);
    else if (params.previousRoutes || opener === 'VendorCard') returnTo('dashboard');
    else goBack();
  }

  // The mobile field's onChangeText must come after the spread, or the field's own handler would
  // replace it and the input would skip typedMobileNumber. While regions.data is missing, the
  // location list gets a ListState with a retry in place of names; once there is data, state is
  // undefined.
  return (
    <KeyboardRoom style={styles.page}>
      <HeaderAnimatedTolV2
        title={translate('leadgenform', 'form_title')}
        headerType="no-stepper"
        scrollRef={page}
        showCloseBtn
        onPressClose={() => setSheet('quit')}
        childrenContainerStyles={styles.fields}
      >
        <Input
          {...firstName.field}
          style={styles.first}
          label={translate('leadgenform', 'first_name_field')}
          autoCapitalize="words"
          autoComplete="given-name"
        />
        <Input
          {...lastName.field}
          label={translate('leadgenform', 'last_name_field')}
          autoCapitalize="words"
          autoComplete="family-name"
        />
        <DropDownLocationSearch
          label={translate('leadgenform', 'location_field')}
          value={location.value}
          errMsg={location.field.isError ? location.field.errorMessage : undefined}
          onSelect={location.field.onChangeText}
          onchange={regions.reload}
          data={regions.data ?? []}
          state={
            regions.data ? undefined : <ListState isLoading={regions.isLoading} hasFailed onRetry={regions.reload} />
          }
        />
        <Input
          {...mobileNumber.field}
          onChangeText={(next) => mobileNumber.field.onChangeText(typedMobileNumber(next, mobileNumber.value))}
          label={translate('leadgenform', 'mobile_number_field')}
          prefixText="+880"
          keyboardType="number-pad"
          maxLength={12}
        />
        <Input
          {...email.field}
          label={translate('leadgenform', 'email_field')}
          keyboardType="email-address"
          autoComplete="email"
          autoCorrect={false}
        />
      </HeaderAnimatedTolV2>
      <PageFoot edge="shadow" style={styles.foot}>
        <Paragraph style={styles.consent}>
          <FontedText text={translate('leadgenform', 'footer_text_submit_1')} style={styles.consent} />
          <FontedText
            text={translate('leadgenform', 'footer_text_submit_2')}
            onTextPress={() => setSheet('terms')}
            style={[styles.consent, styles.link]}
          />
          <FontedText text={translate('leadgenform', 'footer_text_submit_3')} style={styles.consent} />
        </Paragraph>
        <OrvantaButton isFullWidth text={translate('leadgenform', 'submit_button')} onPress={submit} />
      </PageFoot>
      <TermsAndConditionModal
        isVisible={sheet === 'terms'}
        label={translate('leadgenform', 'terms_n_condition_modal_header')}
        onPressClose={closeSheet}
      />
      <QuitAlert
        isVisible={sheet === 'quit'}
        reminder="TYPE_LEAD_GEN_INCOMPLETE_IMMED"
        onQuit={quit}
        onClose={closeSheet}
      />
      <ToastPopup />
    </KeyboardRoom>
  );
}

/** The region names for the form, requested again each time the list opens. */
function useRegions() {
  // Set by useQuietLoad through the setter passed to it below.
  const [isLoading, setIsLoading] = useState(false);
  // The Set drops repeated names and keeps the order of first appearance: Dhaka, Khulna, Dhaka
  // becomes Dhaka, Khulna. A failed request is not caught here, so it reaches useQuietLoad.
  const ask = async () => [...new Set((await getLocations('Zerodavoze')).data.regions)];
  // isLoading comes after the spread, so this state wins over a field of the same name.
  return { ...useQuietLoad(undefined, ask, setIsLoading), isLoading };
}

/**
 * Returns the function that submit calls with a finished lead. Both ways to the feedback screen
 * first ask isStillOpen, as the user may leave the form while the request runs.
 */
function useSending() {
  const { linkClick } = useAnalytics();
  const failed = useFailedSubmit();
  const run = useOneAtATime();
  const notSaved = useNotSaved();
  return (lead: LeadEnquiry) =>
    run(async (isStillOpen) => {
      // Status 200 opens the feedback with show, and any other status that does not throw ends in
      // notSaved. A thrown 400 opens the feedback without show, which makes LeadGenFeedBack choose
      // its other picture and texts. Other thrown failures go to notSaved with the failure.
      try {
        const { status } = await saveLeadGen(lead);
        // Returning here also skips the analytics event, which stands for successful submits only.
        if (status !== 200) return notSaved();
        // Not awaited, so it does not delay the next screen, and sent even if the form has been
        // left by now.
        void linkClick('Submit', 'tolmar:lead gen:personal details:submit');
        if (isStillOpen()) open('LeadGenFeedBack', { show: true });
      } catch (failure) {
        // Runs for a 400 as well as for other failures, and nothing waits for it.
        void failed();
        // A failure without a response, such as a lost connection, gives undefined here. That
        // differs from 400, so it goes to notSaved.
        if (responseOf(failure)?.status !== 400) notSaved(failure);
        else if (isStillOpen()) open('LeadGenFeedBack'); // one lead a day
      }
    });
}

/**
 * The container has no padding at the top, so the first field brings its own margin. In the
 * consent text, link is listed after consent so that its bold font and blue colour win.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  fields: { paddingHorizontal: 16, paddingBottom: 24, gap: 16 },
  first: { marginTop: 16 },
  foot: { gap: 12 },
  consent: textStyles.regular,
  link: { fontFamily: fontFamily.NotoSans.Bold, color: COLORS.blue2 },
});
