/*
 * Draws one heading row: an optional vector icon, an optional picture and a bold text that takes
 * the remaining width. The icon and the picture are independent, so both appear if both are given,
 * and with neither the text starts at the left edge.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

type Props = { subTitle?: string; SvgIcon?: LucideIcon; image?: PictureProps['source'] };

export const IconWithSubTitle = ({ subTitle, SvgIcon, image }: Props) => (
  <View style={styles.row}>
    {SvgIcon && <SvgIcon size={24} color={COLORS.darkblue} />}
    {image ? <Picture source={image} contentFit="contain" style={styles.image} /> : null}
    <FontedText text={subTitle} style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  image: { width: 24, height: 24 },
  text: { flex: 1, ...textStyles.bold },
});
