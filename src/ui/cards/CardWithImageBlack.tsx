/*
 * Lays out a picture on the left and up to two title lines with a link on the right, in a dark
 * card of fixed width. The card itself is a plain `View`; presses are handled by `CardLink` alone,
 * which receives `onTextPress`.
 */
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { CardLink } from './CardLink';
import { cardSurface } from './cardStyle';

type Props = {
  cardImage?: PictureProps['source'];
  titleLine1?: string;
  titleLine2?: string;
  /**
   * Without it `CardLink` renders nothing, which leaves `onTextPress` with no way to run.
   */
  linkText?: string;
  onTextPress?: () => void;
};

/** A dark card; only its link reacts to a press. */
export const CardWithImageBlack = ({ cardImage, titleLine1, titleLine2, linkText, onTextPress }: Props) => (
  <View style={styles.card}>
    <View style={styles.picture}>
      <Picture source={cardImage} contentFit="contain" style={styles.image} />
    </View>
    <View style={styles.texts}>
      <View>
        <FontedText text={titleLine1} style={styles.title} />
        {titleLine2 ? <FontedText text={titleLine2} style={styles.title} /> : null}
      </View>
      <CardLink text={linkText} onPress={onTextPress} />
    </View>
  </View>
);

/**
 * `cardSurface` is spread first, so that the dark background replaces any it brings.
 */
const styles = StyleSheet.create({
  card: { ...cardSurface, flexDirection: 'row', width: 330, minHeight: 120, backgroundColor: COLORS.darkestgray },
  picture: { flex: 3, justifyContent: 'center' },
  image: { width: 130, height: 120 },
  texts: { flex: 4, justifyContent: 'space-between', padding: 14 },
  title: { ...textStyles.largeBold, color: COLORS.white },
});
