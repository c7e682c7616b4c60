/*
 * Draws the support tab under a header that follows the scroll position. The region from the route
 * picks the set of cards, and "np" also gets a list of common questions. A pressed card ends in
 * one of three ways: the call sheet, another screen or a web page in a sheet. The two sheets are
 * always mounted, and local state decides whether they are visible. The product banner loads its
 * own data, so the cards don't wait for it.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useState } from 'react';
import { Animated, StatusBar, StyleSheet, View } from 'react-native';
import { nativeDriver } from '@/base/theme/motion';
import { COLORS } from '@/base/theme/palette';
import { config } from '@/config';
import { checkRecommendationProcess } from '@/services/requests/products';
import { useAuth } from '@/state/AuthProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { openByName } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { EntryCard } from '@/ui/cards/EntryCard/EntryCard';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { AnimationScrollHeader } from '@/ui/headers/AnimationScrollHeader';
import { CallConfirmation } from '@/ui/sheets/CallConfirmation';
import { ModalWithWebview } from '@/ui/sheets/ModalWithWebview/ModalWithWebview';
import { cards, HOTLINE_CARD, type SupportCard } from './cards';
import { LinkedList } from './components/LinkedList';
import { ProductBanner } from './components/ProductBanner';
import { supportfaqs } from './supportfaqs';

/**
 * A missing region is treated as "bd".
 */
type Props = StaticScreenProps<{ region?: string } | undefined>;

/** The support tab. */
export default function Support({ route }: Props): React.JSX.Element {
  const { translate } = useLocalization();
  const firstName = useAuth().profile?.firstName;
  // The initializer runs once, so the scroll view and the header share one animated value across
  // renders.
  const [scrolling] = useState(() => new Animated.Value(0));
  // The header reports its height through a callback, and the scroll content is padded by it so as
  // to start below the header.
  const [headerHeight, setHeaderHeight] = useState(1);
  // Holds the link and the visibility in one: an empty string means that the sheet is closed.
  const [page, setPage] = useState('');
  const [isCalling, setIsCalling] = useState(false);
  const closePage = () => setPage('');
  const region = route.params?.region ?? 'bd';

  // The order matters: the hotline card opens the call sheet whatever else it carries, and a
  // screen name wins over a link. A card with neither sets an empty page, so nothing opens.
  function follow({ id, navigateTo, link = '' }: SupportCard) {
    if (id === HOTLINE_CARD) setIsCalling(true);
    else if (navigateTo) openByName(navigateTo);
    else setPage(link);
  }
  // The name is inserted by a function because `replace` would interpret a "$" in a plain
  // replacement string. Without a first name the placeholder disappears together with its comma. A
  // region that has no cards renders none.
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <AnimationScrollHeader
        subTitle={translate('support', 'subTitle').replace(':username', () => (firstName ? `, ${firstName}` : ''))}
        headerType="medium"
        isProgressBar={false}
        scrolling={scrolling}
        handleImageHeight={setHeaderHeight}
      />
      <Animated.ScrollView
        contentContainerStyle={{ paddingTop: headerHeight }}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrolling } } }], {
          useNativeDriver: nativeDriver,
        })}
      >
        {region === 'np' && (
          <View style={styles.questions}>
            <LinkedList listTitle="Frequently Asked Questions" data={supportfaqs} truncate />
            <OrvantaButton
              variant="link"
              text="View All"
              onPress={() => openByName('SupportFAQ')}
              style={{ alignSelf: 'center' }}
            />
          </View>
        )}
        <View style={styles.cards}>
          <Recommendations />
          {cards(translate)[region]?.map((card) => (
            <EntryCard
              key={card.title}
              cardTitle={card.title}
              description={card.description}
              footerText={card.footer}
              icon={card.icon}
              onCustomEntryCardPress={() => follow(card)}
            />
          ))}
        </View>
      </Animated.ScrollView>
      <ModalWithWebview isVisible={!!page} hyperlink={page} onPressClose={closePage} onPressBackdrop={closePage} />
      <CallConfirmation
        phoneNumber={config.HOTLINE}
        isModalVisible={isCalling}
        onCloseModal={() => setIsCalling(false)}
      />
    </View>
  );
}

/** The banner's target depends on what the insurer knows about the user. */
function Recommendations() {
  // The hook stands before the early returns because React needs the same hooks in the same order
  // on each render.
  const { data, hasFailed } = useQuietLoad('once', checkRecommendationProcess);
  // The flag is text, so nothing but exactly "true" shows the banner.
  if (config.SHOW_FEATURE_FLAG !== 'true') return null;
  // The placeholder is for waiting alone. After a failure the banner still appears, with its AI
  // journey off.
  if (!data && !hasFailed) return <Skeleton style={styles.placeholder} />;
  return <ProductBanner isAIBasedJourney={data?.status === 200 && !!data.data.aiBasedProcess} />;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.whitegray },
  questions: { backgroundColor: COLORS.white },
  cards: { padding: 16, gap: 8 },
  placeholder: { height: 140, borderRadius: 10 },
});
