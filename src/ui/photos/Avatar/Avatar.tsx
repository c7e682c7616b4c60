import type { LucideIcon } from 'lucide-react-native';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { FontedText } from '@/ui/text/FontedText';
import { Picture } from '../Picture';

export type AvatarProps = {
  imageURL?: string | null;
  fname?: string | null;
  lname?: string | null;
  /** The diameter, in points. */
  size: number;
  /** The fallback for a person with neither photo nor name. */
  icon?: LucideIcon;
  /** Applies to the photo and the badge. A `width` and `height` here override `size`. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Applies to the blue circle in the badge. */
  innerContainer?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

const initial = (name?: string | null) => [...(name?.trim() ?? '')][0] ?? '';

/** A person's photo or initials. Screen readers skip it, since the name is shown beside it. */
export function Avatar({
  imageURL,
  fname,
  lname,
  size,
  icon: Icon,
  containerStyle,
  innerContainer,
  textStyle,
}: AvatarProps) {
  const shape = StyleSheet.flatten([{ width: size, height: size }, containerStyle]);
  const across = typeof shape.width === 'number' ? shape.width : size;
  const round = [styles.round, shape, { borderRadius: across / 2 }];
  if (imageURL)
    return (
      <View aria-hidden style={round}>
        <Picture source={imageURL} style={styles.photo} />
      </View>
    );
  const initials = `${initial(fname)}${initial(lname)}`.toUpperCase();
  return (
    <View aria-hidden style={[round, styles.badge]}>
      <View style={[styles.inner, innerContainer]}>
        {initials ? (
          <FontedText text={initials} style={[styles.initials, { fontSize: across * 0.34 }, textStyle]} />
        ) : (
          Icon && <Icon size={across * 0.5} color={COLORS.blue2} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  round: { overflow: 'hidden' },
  photo: { flex: 1 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: COLORS.blue1,
    backgroundColor: COLORS.white,
  },
  inner: {
    width: '90%',
    height: '90%',
    borderRadius: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#d8f2ff',
  },
  initials: { fontFamily: fontFamily.OrvantaCircular.Bold, color: COLORS.darkblue },
});
