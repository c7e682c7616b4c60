import { type LinkingOptions, NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useEffect, useRef } from 'react';
import { emit } from '@/base/events';
import { setCurrentRouteName } from '@/base/routeState';
import { onAppActive } from '@/platform/app';
import { secureStore } from '@/platform/secureStore';
import { useAnalytics } from '@/state/AnalyticsProvider';
import { useCurrentRoutes } from '@/state/CurrentRoutesProvider';
import { navigation, resetTo } from '@/state/navigation';
import { pendingAppLink } from './appLink';

type Props = {
  initialScreen: string;
  linking?: LinkingOptions<ReactNavigation.RootParamList>;
  children: ReactNode;
};

/** The dashboard is reported by its active tab, so it has no name until its tabs have mounted. */
function focusedRoute() {
  const name = navigation.getCurrentRoute()?.name;
  return name === 'dashboard' ? undefined : name;
}

export function NavigationAnalyticsContainer({ initialScreen, linking, children }: Props) {
  const { setCurrentRoutes, setPreviousRoutes } = useCurrentRoutes();
  const { pageView, setxdmRoute } = useAnalytics();
  const lastSeen = useRef<string>(undefined);

  function trackRoute() {
    const name = focusedRoute();
    const previous = lastSeen.current;
    if (!name || name === previous) return;
    lastSeen.current = name;
    if (!previous) return setCurrentRouteName(name); // the first screen after launch is not reported
    if (name === 'Home' || name === 'Vitalis') emit('refreshSuggestionModal');
    setCurrentRoutes(name);
    setCurrentRouteName(name);
    setPreviousRoutes(previous);
    void pageView(name, previous);
    setxdmRoute(name, previous);
  }

  useEffect(openHostForAppLinks, []);

  return (
    <NavigationContainer
      ref={navigation}
      linking={linking}
      initialState={{ routes: [{ name: initialScreen }] }}
      onReady={trackRoute}
      onStateChange={trackRoute}
    >
      {children}
    </NavigationContainer>
  );
}

/**
 * Runs at launch, and once for each link received in the background. The dashboard opens the link's screen and
 * clears the stored link; while nobody is signed in, the link stays stored.
 */
function openHostForAppLinks() {
  let handled = -1;
  async function check() {
    const { captured, isPending } = await pendingAppLink();
    if (captured === handled) return;
    handled = captured;
    if (!isPending) return;
    const token = await secureStore.get('@Token').catch(() => null);
    resetTo(token ? 'dashboard' : 'loginScreen');
  }
  const checkQuietly = () => void check().catch(() => {}); // a storage error counts as no link
  checkQuietly();
  return onAppActive((active) => active && checkQuietly());
}
