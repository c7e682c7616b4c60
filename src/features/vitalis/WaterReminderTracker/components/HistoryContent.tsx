import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import type { WaterReminderRow } from '@/services/databases/reminder';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { glassesOf } from '../glasses';
import { Amount } from './Amount';
import { card } from './card';
import { GlassList } from './GlassList';

/** One day; a flame marks a goal that was met. */
export function HistoryContent({ waterHistroeyData: row }: { waterHistroeyData: WaterReminderRow }) {
  const day = glassesOf(row);
  const goalMet = useOwnTexts({ en: 'Goal met', bd: 'লক্ষ্য পূরণ হয়েছে' });
  return (
    <View style={card.box}>
      <View style={styles.row}>
        <FontedText role="heading" text={dayjs(row.date).format('DD MMM,YYYY')} style={fontStyles.h4} />
        {day.drunk === day.goal && (
          <Picture source={require('../pictures/Fire.svg')} label={goalMet} style={styles.fire} />
        )}
      </View>
      <Amount {...day} />
      <GlassList {...day} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fire: { width: 24, height: 24 },
});
