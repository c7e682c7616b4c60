import { NavigationContainer } from '@react-navigation/native';
import * as SplashScreen from 'expo-splash-screen';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { setCurrentRouteName } from '../base/routeState';
import { keyValueStore } from '../platform/keyValueStore';
import { offer } from '../platform/phone';
import { AuthProvider } from '../state/AuthProvider';
import { CousomerPortalProvider } from '../state/CousomerPortalProvider';
import { CurrentRoutesProvider } from '../state/CurrentRoutesProvider';
import { LeadGenProvider } from '../state/LeadGenProvider';
import { LoaderProvider } from '../state/LoaderProvider';
import { LocalizationProvider, type Texts } from '../state/LocalizationProvider';
import { goBack, navigation, openByName } from '../state/navigation';
import { PopupProvider } from '../state/PopupProvider';
import { TnpsPopupProvider } from '../state/TnpsPopupProvider';
import { loadTexts } from '../translations';
import { loadFonts } from '../ui/fonts';
import { AppNavigator, isRoute } from './AppNavigator';
import { firstRoute } from './firstRoute';

offer({ goBack, open: openByName });

if (!__DEV__) for (const level of ['debug', 'info', 'log', 'warn', 'error'] as const) console[level] = () => {};

type Providers = ComponentType<{ children: ReactNode }>[];

/** Outer to inner: a provider may use those before it. The server cache needs none: see `state/serverCache`. */
const aroundTexts: Providers = [LoaderProvider, TnpsPopupProvider, CousomerPortalProvider, CurrentRoutesProvider];
const aroundNavigation: Providers = [LeadGenProvider, AuthProvider];
const aroundScreens: Providers = [PopupProvider];

const nest = (providers: Providers, inside: ReactNode) =>
  providers.reduceRight((children, Provider) => <Provider>{children}</Provider>, inside);

type Start = { route: string; texts: Texts };

async function prepare(): Promise<Start> {
  const texts = keyValueStore.get('locale').then(
    (stored) => loadTexts(stored || 'en'),
    () => loadTexts('en'),
  );
  const [route] = await Promise.all([firstRoute(), loadFonts(), SplashScreen.hideAsync()]);
  return { route, texts: await texts };
}

export function App() {
  const [start, setStart] = useState<Start>();
  useEffect(() => void prepare().then(setStart), []);
  if (!start) return null;

  const screens = (
    <NavigationContainer
      ref={navigation}
      initialState={isRoute(start.route) ? { routes: [{ name: start.route }] } : undefined}
      onReady={() => setCurrentRouteName(navigation.getCurrentRoute()?.name ?? '')}
      onStateChange={() => setCurrentRouteName(navigation.getCurrentRoute()?.name ?? '')}
    >
      {nest(aroundScreens, <AppNavigator />)}
    </NavigationContainer>
  );
  return nest(
    aroundTexts,
    <LocalizationProvider start={start.texts} load={loadTexts}>
      {nest(aroundNavigation, screens)}
    </LocalizationProvider>,
  );
}
