/*
 * Fills a CardFrame with the current and the next prayer beside a picture. Either can be missing,
 * and its lines are then left out; with neither, as before the timings have loaded, the title is
 * shown so that the card is not blank.
 */
import { StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontFamily } from '@/base/theme/theme';
import type { PrayerTiming } from '@/services/requests/userActivity';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { prayerClock } from '../prayerClock';
import { CardFrame } from './FeatureCard';

type Props = { timing: PrayerTiming['data']; onPress: () => void; onHide: () => void };

/**
 * Serves as the frame's accessibility label and as the fallback text.
 */
const titles = { en: 'Prayer times', bd: 'নামাজের সময়' };

/**
 * An empty time never reaches prayerClock: withTime('Asar', '') gives "Asar", without a dangling
 * dash.
 */
const withTime = (name: string, time: string) => (time ? `${name} - ${prayerClock(time, 'h:mm a')}` : name);

/** The current prayer and the next one. */
export const NamazTimingCard = ({ timing, ...frame }: Props) => {
  const title = useOwnTexts(titles);
  // The empty object covers null as well as undefined timings, so the destructuring cannot throw.
  const { currentPrayerTiming: current, nextPrayerTiming: next } = timing ?? {};
  return (
    <CardFrame title={title} {...frame}>
      <View style={styles.row}>
        <View style={styles.texts}>
          {!current && !next && <FontedText text={title} style={styles.next} />}
          {current && (
            <FontedText text={withTime(`${current.prayerName} prayer`, current.prayerTime)} style={styles.text} />
          )}
          {next && (
            <>
              <FontedText text="Next Prayer in Dhaka" style={styles.text} />
              <FontedText text={withTime(next.prayerName, next.prayerTime)} style={styles.next} />
            </>
          )}
        </View>
        <Picture source={require('../pictures/namazMosque.svg')} contentFit="contain" style={styles.picture} />
      </View>
    </CardFrame>
  );
};

/**
 * The texts and the picture share the row 70 to 30, so the gap between them has to come from
 * padding inside the texts' part; a margin would push the row past its full width.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  texts: { width: '70%', gap: 4, paddingRight: 8 },
  text: textStyles.regular,
  next: { fontFamily: fontFamily.OrvantaCircular.Bold, fontSize: 19, lineHeight: 26 },
  picture: { width: '30%', height: 64, marginTop: 16 },
});
