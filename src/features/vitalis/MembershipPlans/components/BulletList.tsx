/*
 * Renders plan items as bullet rows and returns them as a bare array, so the parent's layout
 * places them. An item with a URL becomes a pressable link when a callback is given; the others
 * stay plain text. Both kinds share one bullet component, which picks the label's language, and
 * differ in colour and touch height.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { FontedText } from '@/ui/text/FontedText';
import { type PlanBullet, useTwin } from '../planContent';

type Props = {
  data: PlanBullet[];
  /** Called with an item that has a URL; without this callback no item is a link. */
  onClickLink?: (item: PlanBullet) => void;
};

export const BulletList = ({ data, onClickLink }: Props) =>
  data.map((item, index) => {
    // The index keeps keys distinct when two items have the same label.
    const key = `${item.label} ${index}`;
    // A null, missing or empty URL also gives plain text.
    if (!onClickLink || !item.url)
      return (
        <View key={key} style={styles.row}>
          <Bullet item={item} color={COLORS.darkestgray} />
        </View>
      );
    return (
      <Pressable
        key={key}
        role="link"
        testID={`BulletList_${index}`}
        onPress={() => onClickLink(item)}
        style={({ pressed }) => [styles.row, styles.link, pressed && { opacity: 0.5 }]}
      >
        <Bullet item={item} color={COLORS.blue2} />
      </Pressable>
    );
  });

function Bullet({ item: { label, labelInBd }, color }: { item: PlanBullet; color: string }) {
  const twin = useTwin();
  return (
    <>
      <FontedText text="•" color={color} style={styles.text} />
      <FontedText text={twin(label, labelInBd)} color={color} style={[styles.text, { flex: 1 }]} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingVertical: 4 },
  link: { minHeight: 44, alignItems: 'center' },
  text: textStyles.regular,
});
