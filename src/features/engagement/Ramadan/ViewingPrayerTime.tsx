/*
 * Shows the next prayer in a header and, below it, the prayer start times of a day the user can
 * step through. The calendar hook holds the day; the list is loaded under a key of user and day,
 * while the header's load depends on the user alone and is untouched by changing the day. Each
 * loaded list carries the day it was requested for, which lets the page tell after a failure
 * whether the data it still holds belongs to the date on screen. The verse stays fixed beneath the
 * list.
 */
import type { LucideIcon } from 'lucide-react-native';
import CloudSun from 'lucide-react-native/icons/cloud-sun';
import MapPin from 'lucide-react-native/icons/map-pin';
import MoonStar from 'lucide-react-native/icons/moon-star';
import Sun from 'lucide-react-native/icons/sun';
import Sunrise from 'lucide-react-native/icons/sunrise';
import Sunset from 'lucide-react-native/icons/sunset';
import { FlatList, StyleSheet, View } from 'react-native';
import { listKey } from '@/base/listKey';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import { CalendarNavigator } from '@/features/shared/CalendarNavigator/CalendarNavigator';
import { useCalendarNavigation } from '@/features/shared/CalendarNavigator/useCalendarNavigation';
import { getPrayers, getPrayerTiming, type PrayerWaqt } from '@/services/requests/userActivity';
import { useAuth } from '@/state/AuthProvider';
import { useLoad, useQuietLoad } from '@/state/hooks/useLoad';
import { returnTo } from '@/state/navigation';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { PrayerTimingHeader } from './components/PrayerTimingHeader';
import { prayerClock } from './prayerClock';

/**
 * Keyed by the image name in the prayer data. The spelling must match that data exactly, or the
 * row loses its icon.
 */
const prayerTimingIcons: Record<string, LucideIcon> = {
  Fazr: Sunrise,
  Duhr: Sun,
  Asar: CloudSun,
  Magrib: Sunset,
  Isha: MoonStar,
};

/** The next prayer, and when the prayers of a day begin. */
export default function ViewingPrayerTime(): React.JSX.Element {
  const uuid = useAuth().profile?.uuid;
  const { currentDate: day, textContent, navigateDates } = useCalendarNavigation();
  // The outer .data reads the load's result, the inner ones the response. An answer without data
  // gives undefined, and the header then shows two empty lines.
  const next = useQuietLoad(uuid, async () => (await getPrayerTiming()).data.data?.nextPrayerTiming).data;
  // A new day changes the key and so asks for a new list; without a uuid the key is undefined. The
  // day is stored beside the list for the check below. If the 5th is loaded and the request for
  // the 6th fails, the stored day differs and the old list is dropped. If a reload of the 5th
  // fails, the days match and its times stay visible.
  const prayers = useLoad(uuid && `${uuid} ${day}`, async () => ({
    day,
    list: (await getPrayers(day)).data.data,
  }));
  // After a failure, another day's times must not be shown under this date.
  const isMissing = prayers.hasFailed && prayers.data?.day !== day;
  // The list's empty state has three cases. A missing day shows the failure with a retry, a loaded
  // day without prayers shows the plain empty state, and before the first answer nothing is drawn,
  // so that an unfinished load does not look like an empty day.
  return (
    <View style={styles.page}>
      <PrayerTimingHeader
        title="Prayer Time"
        contentTitle={next?.prayerName && `${next.prayerName} Prayer (Next)`}
        contentDescription={next?.prayerTime && prayerClock(next.prayerTime, 'h:mm A')}
        showCloseBtn
        closeHandler={() => returnTo('dashboard')}
      />
      <View style={styles.days}>
        <CalendarNavigator
          textContent={textContent}
          onPrevClick={() => navigateDates('prev')}
          onNextClick={() => navigateDates('next')}
        />
      </View>
      <FlatList
        data={isMissing ? [] : prayers.data?.list}
        keyExtractor={({ id }, index) => listKey(id, index)}
        renderItem={({ item }) => <Prayer prayer={item} />}
        ListHeaderComponent={Place}
        ListEmptyComponent={
          isMissing || prayers.data ? (
            <ListState hasFailed={isMissing} onRetry={() => void prayers.reload()} />
          ) : undefined
        }
        contentContainerStyle={styles.list}
      />
      <Verse />
    </View>
  );
}

/**
 * Defined at module level because it is passed to the list as a component type; created inside the
 * page, it would be a new type on each render and remount.
 */
const Place = () => (
  <View style={styles.place}>
    <FontedText text="Prayer start timings in:" style={styles.text} />
    <MapPin size={20} color={COLORS.blue2} />
    <FontedText text="Dhaka" color={COLORS.blue2} style={[styles.text, styles.bold]} />
  </View>
);

function Prayer({ prayer: { image, waqtName, startTime } }: { prayer: PrayerWaqt }) {
  // Undefined for a prayer without an image and also for a name the table lacks, although the
  // record type does not say so. The check below then leaves out the icon and keeps the row.
  const Icon = image && prayerTimingIcons[image];
  return (
    <View style={styles.prayer}>
      {Icon && <Icon size={24} color={COLORS.blue2} />}
      <FontedText text={waqtName} style={[styles.text, styles.name]} />
      <FontedText text={startTime} style={[styles.text, styles.bold]} />
    </View>
  );
}

/**
 * Stands outside the list, so it does not scroll away. As the last element of the page it adds the
 * bottom inset to its own padding, which keeps the text clear of the system area while its
 * background reaches the edge.
 */
function Verse() {
  const { bottom } = useInsets();
  return (
    <View style={[styles.verse, { paddingBottom: bottom + 12 }]}>
      <FontedText
        text="إِنَّ الصَّلَاةَ تَنْهَىٰ عَنِ الْفَحْشَاءِ وَالْمُنكَرِ"
        color={COLORS.darkgray2}
        style={[styles.centred, styles.arabic]}
      />
      <FontedText
        text={'Meaning : Indeed, prayer prohibits immorality and wrongdoing.\n - Sura Al-Ankabut (29-verse 45)'}
        color={COLORS.darkgray2}
        style={[styles.centred, styles.meaning]}
      />
    </View>
  );
}

const { NotoSans } = fontFamily;
/**
 * In a prayer row, the flex on name takes up the free width and pushes the start time to the right
 * edge, with or without an icon.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  days: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: COLORS.gray },
  list: { flexGrow: 1, paddingHorizontal: 16 },
  place: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4, paddingVertical: 16 },
  text: textStyles.regular,
  bold: { fontFamily: NotoSans.Bold },
  prayer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
  },
  name: { flex: 1 },
  verse: { gap: 4, paddingTop: 12, paddingHorizontal: 16, backgroundColor: COLORS.lightgray },
  centred: { textAlign: 'center' },
  arabic: { fontFamily: NotoSans.Bold, fontSize: 18, lineHeight: 30 },
  meaning: textStyles.caption,
});
