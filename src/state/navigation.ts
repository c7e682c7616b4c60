import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  StackActions,
} from '@react-navigation/native';

export const navigation = createNavigationContainerRef();

export const TABS = ['Home', 'Vitalis', 'My Insurance', 'Support'] as const;
export type Tab = (typeof TABS)[number];
type Routes = ReactNavigation.RootParamList;
export type RouteName = keyof Routes;
type Args<Name extends RouteName> = undefined extends Routes[Name] ? [params?: Routes[Name]] : [params: Routes[Name]];

const isTab = (name: string): name is Tab => (TABS as readonly string[]).includes(name);

/** Whether the root navigator, or one nested in the focused route, has registered this route. */
export function isRegistered(name: string) {
  let state: NavigationState['routes'][number]['state'] = navigation.getRootState();
  while (state && !state.routeNames?.includes(name)) state = state.routes[state.index ?? 0]?.state;
  return !!state;
}

/** A tab name resolves to the dashboard on that tab. Several features call the programme's tab "Health". */
function target(name: string, params?: object) {
  if (isTab(name)) return { name: 'dashboard', params: { ...params, screen: name } };
  const isOldName = params && 'screen' in params && params.screen === 'Health';
  return { name, params: isOldName ? { ...params, screen: 'Vitalis' } : params };
}

/**
 * Returns to the route when it is already in the stack. A name that no feature has registered opens nothing.
 * A tab name opens the dashboard on that tab.
 */
export function open(tab: Tab): void;
export function open<Name extends RouteName>(name: Name, ...args: Args<Name>): void;
export function open(name: string, params?: object) {
  openByName(name, params);
}

/** For names that come from a server, a link or a caller's parameters. */
export function openByName(name: string, params?: object) {
  if (!navigation.isReady()) return;
  const route = target(name, params);
  if (isRegistered(route.name)) navigation.dispatch(CommonActions.navigate(route.name, route.params, { pop: true }));
}

/** Whether the route is anywhere in the stack. */
export const isInStack = (name: string) =>
  navigation.getRootState()?.routes.some((route) => route.name === target(name).name) ?? false;

/** Leaves a flow. If the destination is the dashboard and it is not in the stack, it replaces the whole stack. */
export function returnTo(name: string, params?: object) {
  const route = target(name, params);
  if (route.name === 'dashboard' && !isInStack('dashboard')) resetTo('dashboard', route.params);
  else openByName(name, params);
}

/** Replaces the current route. */
export function replace<Name extends RouteName>(name: Name, ...[params]: Args<Name>) {
  const route = target(name, params);
  if (navigation.isReady() && isRegistered(route.name))
    navigation.dispatch(StackActions.replace(route.name, route.params));
}

/** Resets the stack to this route. */
export function resetTo<Name extends RouteName>(name: Name, ...[params]: Args<Name>) {
  const route = target(name, params);
  if (navigation.isReady() && isRegistered(route.name))
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [route] }));
}

/** Resets the stack to the login screen with this route on top. */
export function resetAboveLogin<Name extends RouteName>(name: Name, ...[params]: Args<Name>) {
  const route = target(name, params);
  if (navigation.isReady() && isRegistered(route.name))
    navigation.dispatch(CommonActions.reset({ index: 1, routes: [{ name: 'loginScreen' }, route] }));
}

/** For a login on top of another session: closes the dashboard and the screens between it and the login screen. */
export function closeSignedInPages() {
  const state = navigation.isReady() ? navigation.getRootState() : undefined;
  const names = state?.routes.map(({ name }) => name) ?? [];
  if (!state || !names.includes('dashboard')) return;
  const routes = state.routes.slice(Math.max(names.lastIndexOf('dashboard') + 1, names.lastIndexOf('loginScreen')));
  if (routes.length) navigation.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  else resetTo('loginScreen');
}

export function goBack() {
  if (navigation.isReady() && navigation.canGoBack()) navigation.goBack();
}
