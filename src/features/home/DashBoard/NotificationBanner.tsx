/*
 * Shows the to-do cards of the home tab and runs the action that belongs to each card's category.
 * The cards come from `data`, less the dismissed categories, with a locally made card in front
 * when the user lacks an account. Dismissals are kept in memory and tied to the list they were
 * made on. Web pages open in one sheet beside the carousel.
 */
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { onlinePaymentPage } from '@/base/partnerPages';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { whileBusy } from '@/base/whileBusy';
import { checkValidation } from '@/features/shared/EntryRules/checkValidation';
import { lacksAccount, openCreateAccount } from '@/features/shared/EntryRules/createAccount';
import { assessmentPlace, questionsPlace } from '@/features/shared/EntryRules/places';
import { dashboardIcons } from '@/features/shared/Shortcuts/dashboardIcons';
import type { DashboardNotificationCard } from '@/services/requests/homeDashboard';
import { useAuth } from '@/state/AuthProvider';
import { useIsStillOpen } from '@/state/hooks/useIsStillOpen';
import { useIssuer } from '@/state/hooks/useIssuer';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open, openByName } from '@/state/navigation';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import { Picture } from '@/ui/photos/Picture';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { useWebPage } from '@/ui/sheets/ModalWithWebview/useWebPage';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';

const warning = 'Your information has not been saved. Please create an account first.';
/**
 * Made here and not part of `data`. It has the shape of a received card, so the same Card and the
 * same action table serve it.
 */
const createAccountCard: DashboardNotificationCard = {
  id: 0,
  category: 'create account',
  order: 0,
  type: 'link',
  image: 'CreateAccountNotification',
  title: warning,
  titleInBd: warning,
  link: { name: 'Create Account', nameInBd: 'Create Account' },
};

/** The user's to-do cards. A dismissed card returns with the next list. */
export function NotificationBanner({ data }: { data: DashboardNotificationCard[] }) {
  const { profile } = useAuth();
  const setLoading = useSetLoading();
  const isStillOpen = useIsStillOpen();
  const issuer = useIssuer();
  // `of` remembers the list on which the cards were dismissed.
  const [dismissed, setDismissed] = useState({ of: data, categories: [] as string[] });
  const { show, sheet } = useWebPage();

  // Compares the arrays by identity. After 'onboarding' was dismissed on one list, a new array
  // from the parent makes this empty, and the card is back without an effect to reset the state.
  // The parent must therefore pass the same array while nothing was reloaded.
  const gone = dismissed.of === data ? dismissed.categories : [];
  // Dismissal works by category, so two cards of one category go together. The filter also makes a
  // new array, which lets the unshift below leave the parent's `data` untouched.
  const cards = data.filter(({ category }) => !gone.includes(category));
  const needsAccount = lacksAccount(profile, issuer);
  if (needsAccount) cards.unshift(createAccountCard);

  // Keys must match the received category exactly, including case: 'Policy due date' has a
  // capital, the others have none. A category without an entry gives a card whose press does
  // nothing.
  const onPress: Record<string, (card: DashboardNotificationCard) => void> = {
    'daily health assessment': (card) =>
      openByName(...assessmentPlace(!!checkValidation(profile).resultDailyAssessment, card)),
    // The place has to be looked up first, under the loader. It opens only if the user is still
    // here, and a failed lookup leaves the card ready for another press.
    onboarding: (card) =>
      void whileBusy(setLoading, () => questionsPlace(card)).then(
        (place) => isStillOpen() && openByName(...place),
        () => {},
      ),
    'membership upgrade': () => open('LeadUpgradeMembership', { nav: 'dashboard' }),
    'Policy due date': () => show(onlinePaymentPage),
    'create account': () => openCreateAccount(profile?.uuid),
  };
  // Keys are positions in the full `data`, so dismissing the first of two cards leaves the second
  // with key 1. The account card is not in `data` and gets -1, which no other card has.
  return (
    <>
      <CardCarousel
        // The issuer is read after the first render; without a remount the carousel would stay on its current card.
        key={String(needsAccount)}
        data={cards}
        keyOf={(card) => data.indexOf(card)}
        renderCard={(card) => (
          <Card
            card={card}
            onPress={() => onPress[card.category]?.(card)}
            onDismiss={() => setDismissed({ of: data, categories: [...gone, card.category] })}
          />
        )}
      />
      <ModalWithWebview {...sheet} executeJavascript={false} />
    </>
  );
}

/** Fits three lines and the link, so that the layout does not depend on the cards' texts. */
export const CARD_HEIGHT = 106;

type CardProps = { card: DashboardNotificationCard; onPress: () => void; onDismiss: () => void };

function Card({ card, onPress, onDismiss }: CardProps) {
  const isBangla = useLocalization().language === 'bd';
  const { remove } = useWords();
  // An empty or missing Bangla title falls back to the default one. The result also names the card
  // in the dismiss button's label.
  const title = (isBangla && card.titleInBd) || card.title;
  // The account card has no dismiss button: it is added after the filter, so a dismissal would not
  // remove it.
  return (
    <View style={styles.card}>
      <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.face, pressed && { opacity: 0.6 }]}>
        <Picture source={dashboardIcons[card.image]} contentFit="contain" style={styles.picture} />
        <View style={styles.texts}>
          <FontedText text={title} style={styles.title} />
          <FontedText text={(isBangla && card.link.nameInBd) || card.link.name} style={styles.link} />
        </View>
      </Pressable>
      {card.category !== 'create account' && (
        <Pressable
          role="button"
          aria-label={`${remove}: ${title}`}
          onPress={onDismiss}
          style={({ pressed }) => [styles.dismiss, pressed && { opacity: 0.5 }]}
        >
          <X size={20} color={COLORS.darkgray} />
        </Pressable>
      )}
    </View>
  );
}

const { NotoSans } = fontFamily;
/**
 * CARD_HEIGHT adds up from these values: three title lines of 19 make 57, plus the gap of 4, the
 * link's 19, padding of 24 and borders of 2, which is 106. Change it together with the line
 * heights, gap or padding.
 */
const styles = StyleSheet.create({
  card: {
    flex: 1,
    minHeight: CARD_HEIGHT,
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: COLORS.blue5,
    borderRadius: 8,
    backgroundColor: COLORS.selected,
  },
  face: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12 },
  picture: { width: 32, height: 32 },
  texts: { flex: 1, gap: 4 },
  title: { fontFamily: NotoSans.Regular, fontSize: 14, lineHeight: 19 },
  link: { fontFamily: NotoSans.Bold, fontSize: 14, lineHeight: 19, color: COLORS.blue2 },
  dismiss: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
