/*
 * Shows one reading as a card: its time and medication timing, its level and, if there is one, its
 * note. Removal is only reported through `onRemove`; the card keeps no state and deletes nothing
 * itself.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import type { BloodSugarReading } from '@/services/requests/bloodSugar';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { CardBG } from '@/ui/cards/CardBG';
import { FontedText } from '@/ui/text/FontedText';
import { timingOf } from '../chartData';
import { cardTexts } from './cardTexts';
import { Level } from './Level';

type Props = { data: BloodSugarReading; onRemove: (id: string | number) => void };

/** The tooltip for one reading. One without an id cannot be removed. */
export function DayViewToolTip({ data, onRemove }: Props) {
  const { language, translate } = useLocalization();
  // Held in a constant so that the check for undefined below still narrows the type inside the
  // press handler. Comparing with undefined, not testing for truth, lets a reading whose id is 0
  // keep its button.
  const { id } = data;
  return (
    <CardBG customContainerStyle={cardTexts.card}>
      <View style={styles.head}>
        <FontedText text={timingOf(data, language === 'bd')} style={[cardTexts.text, styles.timing]} />
        {id !== undefined && (
          <OrvantaButton
            variant="link"
            size="medium"
            text={translate('bloodsugarlevel', 'label_remove')}
            onPress={() => onRemove(id)}
            style={styles.remove}
          />
        )}
      </View>
      <Level text={`${data.bloodSugarLevel}`} />
      {!!data.note && (
        <View style={styles.note}>
          <FontedText text="Note" color={COLORS.darkgray2} style={cardTexts.text} />
          <FontedText text={data.note} style={cardTexts.text} />
        </View>
      )}
    </CardBG>
  );
}

/**
 * The timing may shrink, so a long one wraps instead of pushing the remove button out of the row.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: -8 },
  timing: { flexShrink: 1 },
  remove: { minWidth: 44, paddingHorizontal: 4 },
  note: { marginTop: 8 },
});
