import FileText from 'lucide-react-native/icons/file-text';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { useInsets } from '@/ui/pages/useInsets';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { Layer } from '@/ui/sheets/Sheet/Layer';
import { useIsInFront } from '@/ui/sheets/Sheet/useIsInFront';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  /** Without an image, the document's name is shown. */
  picture?: PictureProps['source'];
  name?: string;
  onClose: () => void;
};

/** A full-screen preview of a document. */
export function DocumentPreview({ picture, name, onClose }: Props) {
  const { top, bottom } = useInsets();
  const isInFront = useIsInFront(true);
  if (!isInFront) return null;
  return (
    <Layer label={name} onBack={onClose}>
      <View style={[styles.panel, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}>
        {picture ? (
          <Picture source={picture} label={name} contentFit="contain" style={styles.picture} />
        ) : (
          <View style={[styles.picture, styles.name]}>
            <FileText size={96} strokeWidth={1} color={COLORS.white} />
            <FontedText text={name} color={COLORS.white} />
          </View>
        )}
        <OrvantaButton variant="primary-reverse" text="Close" onPress={onClose} style={styles.close} />
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, gap: 24, paddingHorizontal: 16, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  picture: { flex: 1 },
  name: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  close: { alignSelf: 'center' },
});
