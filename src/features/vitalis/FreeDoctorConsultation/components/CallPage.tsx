/*
 * Lays out a dark full-screen page: a background picture, over it a scrolling column with the
 * caller's picture, title and text, and the caller's buttons at the end. It keeps no state; what
 * is shown and what closing does come from the props. Later siblings are painted over earlier
 * ones, so the background has to come first and the close button last, where it stays above the
 * scrolling content.
 */
import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontStyles } from '@/base/theme/theme';
import { useInsets } from '@/ui/pages/useInsets';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import { useWords } from '@/ui/text/words';

type Props = {
  picture: ReactNode;
  title: string | null | undefined;
  text: string | undefined;
  /** Shows a close button when given. */
  onClose?: () => void;
  /** The footer buttons. */
  children: ReactNode;
};

/** The layout shown before and after a video call. */
export function CallPage({ picture, title, text, onClose, children }: Props) {
  // The insets keep the content clear of the screen edges. The extra 56 at the top leaves room for
  // the close button, which starts at top + 8 and is 48 high.
  const { top, bottom } = useInsets();
  const { close } = useWords();
  return (
    <View style={styles.page}>
      <StatusBar barStyle="light-content" />
      <Picture source={require('../pictures/callBg.svg')} contentFit="cover" style={StyleSheet.absoluteFill} />
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 56, paddingBottom: bottom + 24 }]}>
        <View style={styles.middle}>
          {picture}
          <View role="status" aria-live="polite" style={styles.texts}>
            <FontedText role="heading" text={title} color={COLORS.white} style={[fontStyles.h2, styles.text]} />
            <FontedText text={text} color={COLORS.white} style={[fontStyles.body, styles.text, styles.small]} />
          </View>
        </View>
        {children}
      </ScrollView>
      {onClose && (
        <Pressable role="button" aria-label={close} onPress={onClose} style={[styles.close, { top: top + 8 }]}>
          <X size={28} color={COLORS.white} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * content fills at least the page height and middle takes the free space in it, which pushes the
 * buttons to the bottom. Content taller than the page scrolls instead.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.darkblue },
  content: { flexGrow: 1, gap: 16, paddingHorizontal: 24 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  texts: { gap: 12 },
  text: { textAlign: 'center' },
  small: { lineHeight: 24 },
  close: { position: 'absolute', right: 12, width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
