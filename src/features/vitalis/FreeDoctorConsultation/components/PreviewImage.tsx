import Check from 'lucide-react-native/icons/check';
import X from 'lucide-react-native/icons/x';
import { Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useInsets } from '@/ui/pages/useInsets';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';

type Props = { imageSrc: string; title?: string; onProceed: () => void; onCancel: () => void };

const send = { en: 'Send the photo', bd: 'ছবিটি পাঠান' };

/** A full-screen preview of a photo before it is sent. */
export function PreviewImage({ imageSrc, title = 'Upload Photo', onProceed, onCancel }: Props) {
  const sendLabel = useOwnTexts(send);
  const { close } = useWords();
  const pictureLabel = useOwnTexts({ en: 'The photo to send', bd: 'যে ছবিটি পাঠানো হবে' });
  const { top } = useInsets();
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.top}>
        <Pressable role="button" aria-label={close} onPress={onCancel} style={styles.button}>
          <X size={28} color={COLORS.darkestgray} />
        </Pressable>
        <FontedText role="heading" text={title} style={fontStyles.h3} />
        <Pressable role="button" aria-label={sendLabel} onPress={onProceed} style={styles.button}>
          <Check size={28} color={COLORS.blue2} />
        </Pressable>
      </View>
      <View style={styles.ground}>
        <Picture source={imageSrc} label={pictureLabel} contentFit="contain" style={styles.photo} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 8 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  ground: { flex: 1, justifyContent: 'center', backgroundColor: COLORS.black },
  photo: { width: '100%', height: '80%' },
});
