import * as SplashScreen from 'expo-splash-screen';
import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { LoginProvider } from '@/features/account/TolLogin/LoginProvider';
import { LifeCardProvider } from '@/features/vitalis/LifeCard/LifeCardProvider';
import { keyValueStore } from '@/platform/keyValueStore';
import { exposeOnPhone } from '@/platform/phone';
import { AnalyticsProvider } from '@/state/AnalyticsProvider';
import { AuthProvider } from '@/state/AuthProvider';
import { BiometricsProvider } from '@/state/BiometricsProvider';
import { CousomerPortalProvider } from '@/state/CousomerPortalProvider';
import { CurrentRoutesProvider } from '@/state/CurrentRoutesProvider';
import { LeadGenProvider } from '@/state/LeadGenProvider';
import { LoaderProvider } from '@/state/LoaderProvider';
import { LocalizationProvider, type Texts } from '@/state/LocalizationProvider';
import { goBack, navigation, openByName } from '@/state/navigation';
import { PopupProvider } from '@/state/PopupProvider';
import { RegistrationProvider } from '@/state/RegistrationProvider';
import { TimeoutProvider } from '@/state/TimeoutProvider';
import { TnpsPopupProvider } from '@/state/TnpsPopupProvider';
import { loadTexts } from '@/translations';
import { loadFonts } from '@/ui/text/fonts';
import { AppNavigator, loadScreen } from './AppNavigator';
import { captureAppLinks } from './appLink';
import { NetworkAssistantProvider } from './connectivity/NetworkAssistantProvider';
import { firstRoute } from './firstRoute';
import { NavigationAnalyticsContainer } from './NavigationAnalyticsContainer';
import { listenInBackground } from './push/background';
import { IdleTimeout } from './session/IdleTimeout';

// The native splash screen stays until the first screen can render.
SplashScreen.setOptions({ fade: true });
void SplashScreen.preventAutoHideAsync();

exposeOnPhone({
  goBack,
  open: openByName,
  load: loadScreen,
  routes: () => navigation.getRootState()?.routeNames,
  route: () => navigation.getRootState()?.routes.at(-1)?.name,
});
listenInBackground();

// biome-ignore lint/style/noRestrictedGlobals: a release build silences the libraries too
if (!__DEV__) for (const level of ['debug', 'info', 'log', 'warn', 'error'] as const) console[level] = () => {};

type Providers = ComponentType<{ children: ReactNode }>[];

/** Outer to inner: a provider may use those before it. `state/serverCache` and `state/globalStore` need none. */
const aroundTexts: Providers = [LoaderProvider, TnpsPopupProvider, CousomerPortalProvider, CurrentRoutesProvider];
const aroundNavigation: Providers = [
  LeadGenProvider,
  AuthProvider,
  LifeCardProvider,
  RegistrationProvider,
  BiometricsProvider,
  AnalyticsProvider,
];
const aroundScreens: Providers = [NetworkAssistantProvider, LoginProvider, TimeoutProvider, IdleTimeout, PopupProvider];

const nest = (providers: Providers, inside: ReactNode) =>
  providers.reduceRight((children, Provider) => <Provider>{children}</Provider>, inside);

type Start = { route: string; texts: Texts };

async function prepare(): Promise<Start> {
  const route = firstRoute();
  const [texts] = await Promise.all([
    keyValueStore.get('locale').then(
      (stored) => loadTexts(stored || 'en'),
      () => loadTexts('en'),
    ),
    route.then(loadScreen).catch(() => {}), // the navigator retries the import
    loadFonts().catch(() => {}), // system fonts are the fallback
  ]);
  return { route: await route, texts };
}

export function App() {
  const [start, setStart] = useState<Start>();
  useEffect(() => void prepare().then(setStart), []);
  useEffect(() => void (start && SplashScreen.hideAsync()), [start]);
  useEffect(captureAppLinks, []);
  if (!start) return null;

  const screens = (
    <NavigationAnalyticsContainer initialScreen={start.route}>
      {nest(aroundScreens, <AppNavigator />)}
    </NavigationAnalyticsContainer>
  );
  return nest(
    aroundTexts,
    <LocalizationProvider start={start.texts} load={loadTexts}>
      {nest(aroundNavigation, screens)}
    </LocalizationProvider>,
  );
}
