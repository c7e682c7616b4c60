import { Pressable, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  text: string;
  /** Read out in place of `text`, where several rows have the same link. */
  'aria-label'?: string;
  image?: PictureProps['source'];
  onPress?: () => void;
};

/** A link at the right of a row; it adds no height to the row. */
export const RowLink = ({ text, image, ...rest }: Props) => (
  <Pressable role="link" {...rest} style={({ pressed }) => [styles.link, pressed && styles.pressed]}>
    {image && <Picture source={image} style={styles.image} />}
    <FontedText text={text} color={COLORS.blue2} style={styles.text} />
  </Pressable>
);

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    minWidth: 44,
    marginVertical: -10,
  },
  pressed: { opacity: 0.5 },
  image: { width: 24, height: 24 },
  text: textStyles.bold,
});
