/*
 * Lists the online requests a policy allows and opens the one that is pressed. The cards are built
 * from two answers, the links for the current language and the policy's financial details, so
 * nothing is listed until both have arrived. Pressing a card opens a web address or a screen of
 * the app, depending on what the card carries.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { openAddress } from '@/platform/app';
import { device } from '@/platform/device';
import { financialInfo, getOnlineSubmission } from '@/services/requests/customerPortal';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack, open } from '@/state/navigation';
import { EntryCard } from '@/ui/cards/EntryCard/EntryCard';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { PagePlaceholder } from '@/ui/feedback/RequestSection';
import { HeaderInnerPage } from '@/ui/headers/HeaderInnerPage';
import { BottomInset } from '@/ui/pages/BottomInset';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { type SubmissionCard, submissionCards } from './onlineSubmissions';
import { useInsurerPage } from './useInsurerPage';

/** The online requests available for a policy. */
export default function OnlineSubmission({ route }: StaticScreenProps<{ policyNumber?: string } | undefined>) {
  const { translate, language } = useLocalization();
  const page = useInsurerPage();
  const policyNumber = route.params?.policyNumber;
  // The links depend on the language and the loan limit on the policy, so the key holds both, such
  // as `123 en`. With the number alone, a change of language would leave the key the same.
  const {
    data: cards,
    hasFailed,
    reload,
  } = useQuietLoad(policyNumber ? `${policyNumber} ${language}` : undefined, async () => {
    // Both requests run at the same time, and if either is rejected the whole load is. Cards are
    // thus never built from links without a loan limit.
    const [links, finances] = await Promise.all([getOnlineSubmission(language), financialInfo(policyNumber ?? '')]);
    const { data: detail } = finances.data;
    // A missing record is turned into a failed load, which offers a retry. An unknown loan limit
    // must not pass for an answer about loans, whereas missing links simply count as an empty
    // list.
    if (!detail) throw new Error('nobody knows whether there are loans');
    return submissionCards(links.data.data ?? [], detail.availableLoanLimit);
  });

  // An address takes precedence over a screen: `nav` is used only when `url` is empty, and a card
  // with neither does nothing.
  function follow({ url, nav }: SubmissionCard) {
    // The empty catch keeps a rejected promise from going unhandled; the press then has no further
    // effect here. Other platforms show the address in the sheet at the end of the page.
    if (url && device.os === 'ios') void openAddress(url).catch(() => {});
    else if (url) page.show(url);
    else if (nav) open(nav, { policyNumber });
  }
  return (
    <View style={styles.page}>
      <HeaderInnerPage
        title={translate('customerportal', 'shortcut_icon_7')}
        onPressBack={goBack}
        showCloseButton={false}
      />
      <ScrollView contentContainerStyle={styles.cards}>
        {cards?.map((card, index) => (
          <EntryCard
            key={`${card.title} ${index}`}
            cardTitle={card.title}
            description={card.description ?? ''}
            footerText={card.btnText}
            icon={card.rightIcon}
            onPress={() => follow(card)}
          />
        ))}
        {policyNumber && !cards && !hasFailed ? (
          <PagePlaceholder />
        ) : (
          !cards?.length && <ListState hasFailed={hasFailed} onRetry={reload} />
        )}
        <BottomInset />
      </ScrollView>
      <ModalWithWebview {...page.sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  cards: { gap: 10, padding: 16 },
});
