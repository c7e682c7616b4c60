/*
 * Builds a carousel of up to three feature cards and lets the user hide a card after confirming.
 * RamadanWidget loads the profile's settings, the next event, the prayer timings and whether it is
 * Ramadan, then reduces them to a list of card names. Cards remembers which of those names were
 * hidden and draws the rest. The key on Cards joins the two: a changed list of wanted cards mounts
 * Cards anew with nothing hidden. A 'refreshIslamicFeatures' event reloads the settings and so can
 * change that list.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { listen } from '@/base/events';
import { getRamadanTimings, type RamadanNextEvent, ramadanGetTiming } from '@/services/requests/ramadan';
import {
  getPrayerTiming,
  getProfileSettings,
  getUserActivityClick,
  type PrayerTiming,
} from '@/services/requests/userActivity';
import { useAuth } from '@/state/AuthProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { open } from '@/state/navigation';
import { serverCache } from '@/state/serverCache';
import { CardCarousel } from '@/ui/cards/CardCarousel/CardCarousel';
import { ExitAlert } from '@/ui/sheets/ExitAlert';
import { FeatureCard } from './components/FeatureCard';
import { NamazTimingCard } from './components/NamazTimingCard';
import { storedRegion } from './reminderSettings';

type Card = 'sehri' | 'prayer' | 'tasbih';

/**
 * The title key comes first, then the content key; Cards destructures the pairs in this order.
 */
const sheetTexts = {
  sehri: ['sehri_n_iftar_quit_modal_title', 'sehri_n_iftar_quit_modal_content'],
  prayer: ['namaz_timing_quit_modal_title', 'namaz_timing_quit_modal_content'],
  tasbih: ['tasbih_counter_quit_modal_title', 'tasbih_counter_quit_modal_content'],
} as const;

type Props = { hasRamadanCard: boolean };

/** Cards for sehri and iftar, prayer times and the tasbih, for users who opted in. */
export function RamadanWidget({ hasRamadanCard }: Props) {
  const { profile } = useAuth();
  const uuid = profile?.uuid;
  // The first argument is undefined without a uuid; the cast to string relies on the loader not
  // running then.
  const settings = useQuietLoad(uuid && profile, async () => (await getProfileSettings(uuid as string)).data.data);
  // False while the settings are loading and for a category without an entry, so a card appears
  // only after an explicit opt-in.
  const isWanted = (category: string) =>
    settings.data?.find((setting) => setting.activityCategory === category)?.enabled === true;
  // The listener below is registered once. Through the effect event it still reaches the uuid and
  // settings of the latest render instead of those of the first.
  const refresh = useEffectEvent(() => {
    if (uuid) void settings.reload();
  });
  useEffect(() => listen('refreshIslamicFeatures', () => refresh()), []);

  const nextEvent = useQuietLoad(uuid && profile, async () => {
    const { success, data } = (await ramadanGetTiming(await storedRegion())).data;
    // An unsuccessful answer becomes undefined, and the sehri card is then drawn without its line.
    return success ? data : undefined;
  });
  const prayers = useQuietLoad(uuid, async () => (await getPrayerTiming()).data.data);
  const { data: isRamadan } = useQuery(
    {
      queryKey: ['ramadan-time'],
      queryFn: async () => (await getRamadanTimings('Dhaka')).data.isRamadan,
      enabled: !!uuid,
    },
    serverCache,
  );

  // The order of these pushes is the order of the cards. The list also makes the key: 'sehri' and
  // 'tasbih' give "sehri,tasbih". The key ignores isRamadan, so an answer arriving late adds the
  // sehri card without resetting the hidden ones.
  const wanted: Card[] = [];
  if (hasRamadanCard) wanted.push('sehri');
  if (isWanted('Prayer')) wanted.push('prayer');
  if (isWanted('Tasbih')) wanted.push('tasbih');
  return (
    <Cards
      key={wanted.join()} // hidden cards return with a changed list
      cards={isRamadan ? wanted : wanted.filter((card) => card !== 'sehri')}
      nextEvent={nextEvent.data}
      prayers={prayers.data}
    />
  );
}

type CardsProps = { cards: Card[]; nextEvent: RamadanNextEvent['data']; prayers: PrayerTiming['data'] };

function Cards({ cards, nextEvent, prayers }: CardsProps) {
  const { width } = useWindowDimensions();
  const { translate } = useLocalization();
  const uuid = useAuth().profile?.uuid;
  // Held in this component alone, so hidden cards come back after a remount.
  const [hidden, setHidden] = useState<Card[]>([]);
  // The card waiting for confirmation; undefined means the sheet is closed.
  const [leaving, setLeaving] = useState<Card>();
  const shown = cards.filter((card) => !hidden.includes(card));
  const keep = () => setLeaving(undefined);

  function openTimetable() {
    // The click is reported without waiting, and a failed report is swallowed, so that it cannot
    // hold up or break the navigation.
    if (uuid) getUserActivityClick(uuid, { id: 7, feature: 'ramadan_activity', service: 'health' }).catch(() => {});
    open('sehriiftarScreen');
  }
  function draw(card: Card) {
    const onHide = () => setLeaving(card);
    if (card === 'prayer')
      return <NamazTimingCard timing={prayers} onPress={() => open('ViewingPrayerTiming')} onHide={onHide} />;
    if (card === 'tasbih')
      return (
        <FeatureCard
          icon={require('./pictures/prayerBeads.svg')}
          title={translate('ramadan', 'tasbih_counter')}
          link={translate('ramadan', 'start_counting')}
          onPress={() => open('TasbihCounterSplashScreen')}
          onHide={onHide}
        />
      );
    // What remains is 'sehri'. With a time, the line reads like "Iftar at **6:05 PM**"; without
    // one, the event stands alone.
    return (
      <FeatureCard
        icon={require('./pictures/namazMosque.svg')}
        title={translate('ramadan', 'sehri_n_iftar_timing_title')}
        line={nextEvent?.time ? `${nextEvent.event} at **${nextEvent.time}**` : nextEvent?.event}
        link={translate('ramadan', 'sehri_n_iftar_timings_title')}
        onPress={openTimetable}
        onHide={onHide}
      />
    );
  }

  // On a screen 400 wide, a single card takes 368. Several cards take 320 each with a gap of about
  // 27.8, which adds up to the snap distance of about 347.8; change these factors together or the
  // cards drift from their snap points.
  const isAlone = shown.length === 1;
  // While the sheet is closed the sehri texts stand in, so that the lookup has a valid key.
  const [title, text] = sheetTexts[leaving ?? 'sehri'];
  return (
    <>
      {shown.length > 0 && (
        <CardCarousel
          data={shown}
          keyOf={(card) => card}
          renderCard={draw}
          cardWidth={isAlone ? width - 32 : width * 0.8} // a single card aligns with the other sections
          gap={width * (1 / 1.15 - 0.8)}
          snapEvery={width / 1.15}
          cardsPerDot={1}
        />
      )}
      <ExitAlert
        isVisible={!!leaving}
        titleText={translate('ramadan', title)}
        descriptionText={translate('ramadan', text)}
        showSecondaryBtn={false}
        primaryButtonText="Proceed"
        onPressPrimaryButton={() => {
          // Hiding must also clear leaving, which keep() does; used alone, keep() closes the sheet
          // and leaves the card in place.
          if (leaving) setHidden([...hidden, leaving]);
          keep();
        }}
        onPressClose={keep}
        onPressBackdrop={keep}
      />
    </>
  );
}
