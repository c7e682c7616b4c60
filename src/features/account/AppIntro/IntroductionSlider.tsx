/*
 * Shows the introduction cards side by side, with dots for the current one and buttons to register
 * or log in. Neither button navigates at once: `choose` remembers which was pressed and opens the
 * declaration. Accepting it runs `acceptAndContinue`, which stores that the introduction is done
 * and opens the screen for the remembered choice. Closing the declaration returns to the slides
 * and stores nothing.
 */
import { useState } from 'react';
import { ScrollView, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { logs } from '@/base/log';
import { keyboardScrollable } from '@/platform/accessibility';
import { keyValueStore } from '@/platform/keyValueStore';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Dots } from '@/ui/cards/CardCarousel/Dots';
import { useInsets } from '@/ui/pages/useInsets';
import { AppIntroSvgSm } from './components/drawings';
import { IntroCard } from './components/IntroCard';
import { TermsAndConditionModal } from './components/TermsAndConditionModal';
import { getIntroSliderData } from './getIntroSliderData';

/** The introduction slides. The user must accept the declaration to continue. */
export default function IntroductionSlider() {
  const { translate } = useLocalization();
  const { linkClick } = useAnalytics();
  const { top, bottom } = useInsets();
  // The scroll view, each card and the calculation of the current card must share this width, or
  // the pages and the dots drift apart. A window 436 wide gives cards of 400.
  const cardWidth = useWindowDimensions().width / 1.09;
  // Built once, on the first render, so the cards keep the texts that `translate` gave then.
  const [cards] = useState(() => getIntroSliderData(translate));
  // Index of the card that fills most of the view. With cards of 400, an offset of 190 gives 0.475
  // and rounds to 0; an offset of 230 gives 0.575 and rounds to 1.
  const [current, setCurrent] = useState(0);
  // The initial value is never acted on, because the declaration opens only through `choose`,
  // which sets it first.
  const [choice, setChoice] = useState<'Register' | 'Login'>('Register');
  const [isAsking, setIsAsking] = useState(false);
  const hide = () => setIsAsking(false);

  function choose(button: typeof choice) {
    setChoice(button);
    setIsAsking(true);
  }

  // The flag is written before the navigation, since the launch screen reads the same key to
  // decide where to go. If the write fails, the error goes to the caller, which logs it; the user
  // stays on the slides and can press a button again.
  async function acceptAndContinue() {
    hide();
    // Only registration reports the acceptance as a click of its own; the choice itself is
    // reported for both, once the flag is stored.
    if (choice === 'Register') void linkClick('Accept and Continue');
    await keyValueStore.set('@isAppIntroDone', 'true');
    void linkClick(choice);
    open(choice === 'Login' ? 'loginScreen' : 'registrationPolicyCheck');
  }

  return (
    <View style={[styles.page, { paddingTop: top + 20, paddingBottom: bottom + 16 }]}>
      <StatusBar barStyle="dark-content" translucent backgroundColor="transparent" />
      <AppIntroSvgSm label="Orvanta Vitalis" />
      <ScrollView
        {...keyboardScrollable}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / cardWidth))}
        style={{ width: cardWidth }}
        contentContainerStyle={styles.cards}
      >
        {cards.map((card) => (
          <IntroCard key={`introslider-${card.id}`} width={cardWidth} card={card} translate={translate} />
        ))}
      </ScrollView>
      <Dots count={cards.length} active={current} />
      <View style={styles.buttons}>
        <OrvantaButton
          variant="secondary"
          text={translate('appintro', 'register_button')}
          onPress={() => choose('Register')}
          style={styles.button}
        />
        <OrvantaButton
          text={translate('appintro', 'login_button')}
          onPress={() => choose('Login')}
          style={styles.button}
        />
      </View>
      <TermsAndConditionModal
        isVisible={isAsking}
        onPressClose={hide}
        onPressBackdrop={hide}
        acceptAndContinue={() => acceptAndContinue().catch(logs('Not stored: end of the introduction'))}
      />
    </View>
  );
}

/**
 * Two buttons of 48% with the space between them leave a gap of 4% of the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: 16 },
  cards: { minHeight: '100%' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16 },
  button: { width: '48%' },
});
