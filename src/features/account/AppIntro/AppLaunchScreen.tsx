/*
 * Shows the logo for a second, then hides the native splash screen and moves on. Two stored
 * values, the end of the introduction and the login token, go to `nextRoute`, which picks the next
 * screen. The effect runs again when the user returns to this page, so the page never stays open
 * as a dead end.
 */
import * as SplashScreen from 'expo-splash-screen';
import { useEffect } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { useCurrentRoutes } from '@/state/CurrentRoutesProvider';
import { open, resetTo } from '@/state/navigation';
import { Picture } from '@/ui/photos/Picture';
import { PreLoaderSmall } from './components/PreLoaderSmall';
import { nextRoute } from './nextRoute';

export default function AppLaunchScreen() {
  const { currentRoutes } = useCurrentRoutes();
  // The first screen after launch is not reported as focused; a return to it is.
  const isOpen = currentRoutes === '' || currentRoutes === 'AppLaunch';

  useEffect(() => {
    if (!isOpen) return;
    let isLeft = false;
    // Clearing the timer stops only a callback that has not begun. If the page is left at 1.1
    // seconds, while a read is still pending, `isLeft` is what prevents a second navigation.
    const timer = setTimeout(async () => {
      await SplashScreen.hideAsync();
      // A failed read counts as no value, here and for the token, so a storage error cannot hold
      // the user on this page.
      const introduction = await keyValueStore.get('@isAppIntroDone').catch(() => null);
      const token = await secureStore.get('@Token').catch(() => null);
      if (isLeft) return;
      const route = nextRoute(introduction, token);
      // The dashboard is reached by a reset, the other routes by a plain `open`.
      if (route === 'dashboard') resetTo(route);
      else open(route);
    }, 1000);
    return () => {
      isLeft = true;
      clearTimeout(timer);
    };
  }, [isOpen]);

  return (
    <View style={styles.page}>
      <StatusBar barStyle="dark-content" translucent backgroundColor="transparent" />
      <View style={styles.logo}>
        <Picture
          source={require('./pictures/KestrelLogoVertical.svg')}
          style={{ width: 224, height: 236 }}
          loading="eager"
          label="Kestrel"
        />
      </View>
      <PreLoaderSmall />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white, alignItems: 'center', paddingBottom: 64 },
  logo: { flex: 1, justifyContent: 'center' },
});
