import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, Suspense } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { goBack, navigation } from '@/state/navigation';
import { ErrorBoundary } from '@/ui/feedback/ErrorBoundary';
import { TitleBand } from '@/ui/headers/TitleBand';
import { TouchGuard } from './Appear/TouchGuard';

/** Stands around every screen of a stack: while its code loads, when it fails, and against a double tap. */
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

/** Also on a return: a double tap on a back arrow leaves one page, not two. */
const GuardOnFocus = () => useIsFocused() && <TouchGuard />;

const WayBack = () => (
  <>
    <StatusBar barStyle="dark-content" />
    <TitleBand
      color={COLORS.black}
      showBackButton={navigation.isReady() && navigation.canGoBack()}
      onPressBack={goBack}
      showCloseButton={false}
    />
  </>
);

const styles = StyleSheet.create({ blank: { flex: 1, backgroundColor: COLORS.white } });
