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

/** Whether the root, or a navigator nested in the route in front, has registered this route. */
export function isRegistered(name: string) {
  let state: NavigationState['routes'][number]['state'] = navigation.getRootState();
  while (state && !state.routeNames?.includes(name)) state = state.routes[state.index ?? 0]?.state;
  return !!state;
}

/** A tab's name means the home host on that tab. Several features know the programme's tab as "Health". */
function target(name: string, params?: object) {
  if (isTab(name)) return { name: 'dashboard', params: { ...params, screen: name } };
  const isOldName = params && 'screen' in params && params.screen === 'Health';
  return { name, params: isOldName ? { ...params, screen: 'Vitalis' } : params };
}

/**
 * Returns to the route when it is already in the stack. A name that no feature has registered opens nothing.
 * A tab's name opens the home host on that tab.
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

/** Whether the route lies in the stack, in front or below. */
export const isInStack = (name: string) =>
  navigation.getRootState()?.routes.some((route) => route.name === target(name).name) ?? false;

/** Leaves a journey. The home host takes the place of everything where it does not lie below. */
export function returnTo(name: string, params?: object) {
  const route = target(name, params);
  if (route.name === 'dashboard' && !isInStack('dashboard')) resetTo('dashboard', route.params);
  else openByName(name, params);
}

/** Puts the route in the place of the open one. */
export function replace<Name extends RouteName>(name: Name, ...[params]: Args<Name>) {
  const route = target(name, params);
  if (navigation.isReady() && isRegistered(route.name))
    navigation.dispatch(StackActions.replace(route.name, route.params));
}

/** Leaves this one route in the stack. */
export function resetTo<Name extends RouteName>(name: Name, ...[params]: Args<Name>) {
  const route = target(name, params);
  if (navigation.isReady() && isRegistered(route.name))
    navigation.dispatch(CommonActions.reset({ index: 0, routes: [route] }));
}

/** Leaves this route in the stack, above the login page: there the way back ends. */
export function resetAboveLogin<Name extends RouteName>(name: Name, ...[params]: Args<Name>) {
  const route = target(name, params);
  if (navigation.isReady() && isRegistered(route.name))
    navigation.dispatch(CommonActions.reset({ index: 1, routes: [{ name: 'loginScreen' }, route] }));
}

/** For a login on top of another session: closes the home host and the pages between it and the login page. */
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
