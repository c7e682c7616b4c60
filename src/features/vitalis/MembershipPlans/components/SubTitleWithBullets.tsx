/*
 * Shows a title and, below it, groups of plans, each with an icon heading and a bullet list. Group
 * headings are put into the user's language here, and the bullet list does the same for its
 * labels. Taps on bullets go straight to the caller's callback.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { FontedText } from '@/ui/text/FontedText';
import { type PlanBullet, type PlanGroup, useTwin } from '../planContent';
import { BulletList } from './BulletList';
import { IconWithSubTitle } from './IconWithSubTitle';

/**
 * Without `onClickBulletItem` the bullets are plain text; without `data` only the title shows.
 */
type Props = { title?: string; data?: PlanGroup[]; onClickBulletItem?: (item: PlanBullet) => void };

/** A minimum policy value, and the plans that it applies to. */
export function SubTitleWithBullets({ title, data = [], onClickBulletItem }: Props) {
  const twin = useTwin();
  return (
    <View style={styles.section}>
      <FontedText text={title} style={styles.title} />
      {data.map((group, index) => (
        <View key={`${index}`} style={index > 0 && styles.divided}>
          <IconWithSubTitle subTitle={twin(group.title, group.titleInBd)} SvgIcon={group.icon} image={group.image} />
          <View style={styles.bullets}>
            <BulletList data={group.bulletList} onClickLink={onClickBulletItem} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The bullets' indent of 32 is the heading's 24-point icon plus its 8-point gap, so they line up
 * with the heading text.
 */
const styles = StyleSheet.create({
  section: { gap: 12 },
  title: textStyles.large,
  divided: { paddingTop: 12, borderTopWidth: 1, borderTopColor: COLORS.gray },
  bullets: { paddingLeft: 32, paddingTop: 4 },
});
