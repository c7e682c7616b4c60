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

/** The home host counts by its open tab, so it has no name until its tabs stand. */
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
    if (!previous) return setCurrentRouteName(name); // the first page of a start is not reported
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
 * Once at the start, and once for each link that came while the app was away. The home host opens the link's page and
 * empties the entry; until a login it waits there.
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
  const checkQuietly = () => void check().catch(() => {}); // an unreadable store holds no link
  checkQuietly();
  return onAppActive((active) => active && checkQuietly());
}
