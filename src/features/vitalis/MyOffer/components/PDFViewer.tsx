import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fontFamily } from '@/base/theme/theme';
import { PdfPages } from '@/platform/PdfPages';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { RetryButton } from '@/ui/feedback/ListState/RetryButton';
import { WebviewLoader } from '@/ui/feedback/WebviewLoader';
import { FontedText } from '@/ui/text/FontedText';

const unreachable = { en: 'the document cannot be reached.', bd: 'ডকুমেন্টটি পাওয়া যাচ্ছে না।' };

/** The pages of a document. */
export function PDFViewer({ url }: { url: string }) {
  const reason = useOwnTexts(unreachable);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  if (state === 'failed' || !url)
    return (
      <View style={styles.middle}>
        <FontedText role="alert" text={`Error loading Data: ${reason}`} style={styles.text} />
        {!!url && <RetryButton onPress={() => setState('loading')} />}
      </View>
    );
  return (
    <View style={styles.page}>
      <PdfPages source={{ url }} onLoad={() => setState('shown')} onFail={() => setState('failed')} />
      {state === 'loading' && <WebviewLoader />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  text: { fontFamily: fontFamily.NotoSans.Regular, fontSize: 16, lineHeight: 24, textAlign: 'center' },
});
