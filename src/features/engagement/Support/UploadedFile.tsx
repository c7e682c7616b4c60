/*
 * Draws one row for a picked document, with a preview, its name and size, and a button to remove
 * it. The row keeps no state: pressing the button calls `onDelete`, and the parent takes the
 * document off its list.
 */
import FileText from 'lucide-react-native/icons/file-text';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { textStyles } from '@/base/theme/textStyles';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { sizeText } from './messageRules';

/**
 * The file name decides the preview: a ".pdf" ending gets an icon, and the rest are drawn from
 * `image`. Without a size the text reads "0 KB".
 */
type Props = { image: string; filename?: string; size?: number; onDelete: () => void };

/** A picked document. */
export const UploadedFile = ({ image, filename = '', size, onDelete }: Props) => (
  <View style={styles.row}>
    {filename.endsWith('.pdf') ? (
      <FileText size={32} color={COLORS.red} />
    ) : (
      <Picture source={image} contentFit="contain" style={styles.picture} />
    )}
    <FontedText text={`${filename} (${sizeText(size)})`} style={styles.name} />
    <Pressable role="button" aria-label={`Remove ${filename}`} onPress={onDelete} style={styles.remove}>
      <Trash2 size={24} color={COLORS.darkestgray} />
    </Pressable>
  </View>
);

/**
 * The remove button is larger than its icon of 24 to give the finger room.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray,
  },
  picture: { width: 40, height: 40 },
  name: { flex: 1, ...textStyles.regular },
  remove: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
