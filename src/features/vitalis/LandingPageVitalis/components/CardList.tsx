/*
 * Draws one service group as a heading above wrapping tiles and passes the pressed card back
 * whole. Texts follow the app's language. "New" badges depend on the group: Basic has none in its
 * heading, and Health Mart has none on its tiles.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { useTwin } from '@/features/vitalis/MembershipPlans/planContent';
import type { CarePathwayCard } from '@/services/requests/carePathways';
import { useLocalization } from '@/state/LocalizationProvider';
import { lineCount } from '@/ui/headers/TallHeader/lineCount';
import { FontedText } from '@/ui/text/FontedText';
import type { ServiceGroup } from '../serviceGroups';
import { CardSquare } from './CardSquare';
import { NewBadge } from './NewBadge';

type Props = { group: ServiceGroup; onPressCard: (card: CarePathwayCard) => void };

/** A group's title and its services, two in a row, or one with large text. */
export function CardList({ group: { name, nameInBd, cards }, onPressCard }: Props) {
  // "bd" is the app's language code for Bangla.
  const isBangla = useLocalization().language === 'bd';
  const twin = useTwin();
  const title = isBangla ? nameInBd : name;
  // The heading serves as a probe: once laid out, its height is converted to a line count, and
  // more than one line switches the tiles to full width. The first pass therefore draws two per
  // row, and a later layout can switch back.
  const [isTextLarge, setIsTextLarge] = useState(false);
  // Falls back to the other language's tag when the Bangla one is null or undefined; an empty
  // string is kept. If both are undefined, `CardSquare` uses its own default.
  const tagOf = ({ membershipTag, membershipTagInBd }: CarePathwayCard) =>
    isBangla ? (membershipTagInBd ?? membershipTag) : membershipTag;
  return (
    <View>
      <View style={styles.header}>
        <FontedText
          role="heading"
          text={title}
          style={fontStyles.h3}
          onLayout={({ nativeEvent }) =>
            setIsTextLarge(lineCount(nativeEvent.layout.height, title, fontStyles.h3, 1) > 1)
          }
        />
        {name !== 'Basic' && cards.some(({ newTag }) => newTag) && <NewBadge />}
      </View>
      <View style={styles.tiles}>
        {cards.map((card, index) => (
          <CardSquare
            key={`${index}`}
            title={twin(card.title, card.titleInBd)}
            isNew={name !== 'Health Mart' && card.newTag}
            gradientColor={card.colorCode}
            icon={card.image}
            isPremiumText={tagOf(card)}
            isPremium={card.membershipTag === 'Premium'}
            isWide={isTextLarge}
            onPressCard={() => onPressCard(card)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8, marginBottom: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 14 },
});
