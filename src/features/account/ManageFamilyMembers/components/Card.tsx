import Plus from 'lucide-react-native/icons/plus';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { cardSurface } from '@/ui/cards/cardStyle';
import { ProfilePic } from '@/ui/photos/ProfilePic';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  /** Makes the card that adds a member. */
  flag?: boolean;
  title?: string;
  fname?: string;
  lname?: string | null;
  description?: string;
  image?: string;
  onPress?: () => void;
};

/** One row of the member list. */
export const Card = ({ flag = false, title, fname = '', lname, description, image, onPress }: Props) => (
  <Pressable
    role="button"
    onPress={() => onPress?.()}
    style={({ pressed }) => [styles.card, pressed && styles.pressed]}
  >
    {flag ? (
      <>
        <View style={styles.icon}>
          <Plus size={32} color={COLORS.blue2} />
        </View>
        <FontedText text={title} color={COLORS.blue2} style={styles.name} />
      </>
    ) : (
      <>
        <ProfilePic imageURL={image} fname={fname} lname={lname} containerStyle={styles.picture} />
        <View style={styles.texts}>
          <FontedText text={[fname, lname].filter(Boolean).join(' ')} numberOfLines={3} style={styles.name} />
          <FontedText text={description} style={styles.description} />
        </View>
      </>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  card: { ...cardSurface, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  pressed: { backgroundColor: COLORS.selected },
  picture: { width: 64, height: 64 },
  icon: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  name: { flexShrink: 1, ...textStyles.largeBold },
  description: textStyles.regular,
});
