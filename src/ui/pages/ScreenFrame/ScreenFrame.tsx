import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, Suspense } from 'react';
import { Pressable, StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { goBack, navigation } from '@/state/navigation';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { Picture } from '@/ui/photos/Picture';
import { useWords } from '@/ui/text/words';
import { TouchGuard } from '../Appear/TouchGuard';
import { useInsets } from '../useInsets';

/** Wraps every screen of a stack with a loading state, an error boundary and a double-tap guard. */
export function ScreenFrame({ children }: { children: ReactNode }) {
  return (
    <ErrorBoundary header={<WayBack />}>
      <Suspense fallback={<View style={styles.blank} />}>
        {children}
        <GuardOnFocus />
      </Suspense>
    </ErrorBoundary>
  );
}

/** Also guards after going back, so that a double tap on the back arrow pops only one screen. */
const GuardOnFocus = () => useIsFocused() && <TouchGuard />;

/** Not `TitleBand`: its icons would add the SVG library, 60 kB, to the code that start-up loads. */
function WayBack() {
  const { back } = useWords();
  const { top } = useInsets();
  return (
    <View style={[styles.band, { paddingTop: top }]}>
      <StatusBar barStyle="dark-content" />
      {navigation.isReady() && navigation.canGoBack() && (
        <Pressable role="button" aria-label={back} onPress={goBack} style={styles.button}>
          <Picture source={require('./pictures/back.svg')} style={styles.arrow} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  blank: { flex: 1, backgroundColor: COLORS.white },
  band: { minHeight: 90, justifyContent: 'flex-end', alignItems: 'flex-start', paddingLeft: 4, paddingBottom: 2 },
  button: { padding: 12 },
  arrow: { width: 20, height: 20 },
});
