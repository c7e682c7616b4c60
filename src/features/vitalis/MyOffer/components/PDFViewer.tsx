import FileText from 'lucide-react-native/icons/file-text';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../../base/palette';
import { fontFamily } from '../../../../base/theme';
import { openAddress } from '../../../../platform/app';
import { WebView } from '../../../../platform/WebView';
import { useLocalization } from '../../../../state/LocalizationProvider';
import { FontedText } from '../../../../ui/FontedText/FontedText';
import { RetryButton } from '../../../../ui/ListState/RetryButton';
import { OrvantaButton } from '../../../../ui/OrvantaButton/OrvantaButton';
import { WebviewLoader } from '../../../../ui/WebviewLoader/WebviewLoader';

const en = { open: 'Open the document', unreachable: 'the document cannot be reached.' };
const bd: typeof en = { open: 'ডকুমেন্ট খুলুন', unreachable: 'ডকুমেন্টটি পাওয়া যাচ্ছে না।' };
const useTexts = () => (useLocalization().language === 'bd' ? bd : en);

/** The pages of a document. */
export function PDFViewer({ url }: { url: string }) {
  const texts = useTexts();
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (Platform.OS === 'android') return <OpenOutside url={url} />;
  if (state === 'failed')
    return (
      <View style={styles.middle}>
        <FontedText role="alert" text={`Error loading Data: ${texts.unreachable}`} style={styles.text} />
        <RetryButton onPress={() => setState('loading')} />
      </View>
    );
  return (
    <View style={styles.page}>
      <WebView address={url} mayLoad={() => false} onLoad={() => setState('shown')} onFail={() => setState('failed')} />
      {state === 'loading' && <WebviewLoader />}
    </View>
  );
}

/** Android's web view shows no such document, but other apps on the phone do. */
function OpenOutside({ url }: { url: string }) {
  const texts = useTexts();
  const openDocument = () => void openAddress(url).catch(() => console.log('No app on this phone opens the address.'));
  return (
    <View style={styles.middle}>
      <FileText size={64} color={COLORS.blue2} />
      <OrvantaButton variant="secondary" text={texts.open} onPress={openDocument} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  button: { alignSelf: 'center' },
});
