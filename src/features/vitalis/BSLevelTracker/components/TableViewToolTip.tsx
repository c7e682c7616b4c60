import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { useLocalization } from '@/state/LocalizationProvider';
import { CardBG } from '@/ui/cards/CardBG';
import { FontedText } from '@/ui/text/FontedText';
import type { Bar, BarRow } from '../chartData';
import { cardTexts } from './cardTexts';
import { Level } from './Level';

type Props = { viewType: keyof typeof heads; data: Bar; onClickRow: (row: BarRow) => void };

const heads = { Week: 'field_time', Month: 'label_day', Year: 'label_week' } as const;

/** A bar's breakdown. Each row drills down to the next finer view. */
export function TableViewToolTip({ viewType, data, onClickRow }: Props) {
  const { translate } = useLocalization();
  return (
    <CardBG customContainerStyle={cardTexts.card}>
      <FontedText text={data.title} style={cardTexts.text} />
      <Level text={`${data.low ?? 0} - ${data.high ?? 0}`} />
      <View style={[styles.row, styles.head]}>
        <FontedText text={translate('bloodsugarlevel', heads[viewType])} style={cardTexts.bold} />
        <FontedText text={translate('bloodsugarlevel', 'level_title')} style={cardTexts.bold} />
      </View>
      {data.rows.map((row) => {
        const { key, label, value, hasNote, isEnabled } = row;
        return (
          <Pressable
            key={key}
            role="button"
            disabled={!isEnabled}
            onPress={() => onClickRow(row)}
            style={({ pressed }) => [styles.row, pressed && { backgroundColor: COLORS.selected }]}
          >
            <FontedText
              text={label}
              color={isEnabled ? COLORS.blue2 : COLORS.darkgray}
              style={[cardTexts.text, styles.label]}
            />
            {hasNote && (
              <NotebookPen size={16} color={COLORS.blue2} aria-label={translate('bloodsugarlevel', 'label_note')} />
            )}
            <FontedText
              text={value}
              color={isEnabled ? COLORS.darkestgray : COLORS.darkgray}
              style={[cardTexts.text, isEnabled && styles.value]}
            />
          </Pressable>
        );
      })}
    </CardBG>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, minHeight: 44 },
  head: { borderBottomWidth: 1, borderColor: COLORS.gray },
  label: { flex: 1 },
  value: { fontFamily: fontFamily.NotoSans.SemiBold },
});
