// Faults that the browser hides, found in the rendered tree. Jest computes no layout, so the rules read styles.
import type { screen } from '@testing-library/react-native';
import { KeyboardAvoidingView, Platform, StyleSheet, type ViewStyle } from 'react-native';

export type Element = typeof screen.UNSAFE_root;

const isHost = (node: Element) => typeof node.type === 'string';
const is = (node: Element, ...types: string[]) => types.includes(node.type as string);
const styleOf = (node: Element): ViewStyle => StyleSheet.flatten(node.props.style) ?? {};

/** The native views in `root`, in screen order. */
export const hostsIn = (root: Element): Element[] => root.findAll(isHost);

function ancestorsOf(node: Element): Element[] {
  const ancestors: Element[] = [];
  for (let parent = node.parent; parent; parent = parent.parent) ancestors.push(parent);
  return ancestors;
}

const hostChildrenOf = (node: Element): (Element | string)[] =>
  node.children.flatMap((child: Element | string) =>
    typeof child === 'string' || isHost(child) ? [child] : hostChildrenOf(child),
  );

/** The origin of a coordinate space: a screen of the stack, or a sheet's layer. */
const isWindow = (node: Element) => is(node, 'RNSScreenContentWrapper', 'RNSScreen', 'Modal', 'RNSFullWindowOverlay');

function ancestorsInWindow(node: Element) {
  const ancestors = ancestorsOf(node);
  const end = ancestors.findIndex(isWindow);
  return end < 0 ? ancestors : ancestors.slice(0, end);
}

const isInFlow = (node: Element | string): node is Element =>
  typeof node !== 'string' && styleOf(node).position !== 'absolute' && styleOf(node).display !== 'none';

/** The views that take up room above and below this one in its parent. */
function siblingsOf(node: Element) {
  const [parent, outer] = ancestorsOf(node).filter(isHost);
  const isColumn = parent && styleOf(parent).flexDirection !== 'row' && !outer?.props.horizontal;
  const all = isColumn ? hostChildrenOf(parent).filter((child) => child === node || isInFlow(child)) : [];
  return { above: all.slice(0, all.indexOf(node)), below: all.slice(all.indexOf(node) + 1) };
}

/** These crash on a phone. */
function strayTexts(node: Element) {
  if (is(node, 'Text', 'TextInput', 'RNSVGText', 'RNSVGTSpan')) return [];
  return hostChildrenOf(node)
    .filter((child) => typeof child === 'string' && child !== '')
    .map((text) => `"${text}" is rendered outside a Text`);
}

/** The app is edge to edge, so neither phone shrinks a page for the keyboard by itself. */
function coveredField(node: Element) {
  if (!is(node, 'TextInput') || node.props.editable === false) return [];
  const ancestors = ancestorsInWindow(node);
  const avoiders = ancestors.filter(
    ({ type, props }) => type === KeyboardAvoidingView && props.behavior && props.enabled !== false,
  );
  // A KeyboardAvoidingView measures itself within its parent, and so falls short by the height of anything above that parent.
  const startsAtTop = (avoider: Element) =>
    ancestorsInWindow(avoider)
      .filter(isHost)
      .every((view) => !siblingsOf(view).above.length);
  const scrollsClear = Platform.OS === 'ios' && ancestors.some(({ props }) => props.automaticallyAdjustKeyboardInsets);
  const field = node.props['aria-label'] ?? node.props.accessibilityLabel;
  if (scrollsClear && avoiders.length) return [`room is made twice for the keyboard of the field "${field}"`];
  if (scrollsClear || avoiders.some(startsAtTop)) return [];
  return [`${avoiders.length ? 'too little' : 'no'} room is made for the keyboard of the field "${field}"`];
}

/** A horizontal list is as wide as all its items, and on a phone an item's percentages count from that width. */
function percentageInStrip(node: Element) {
  if (!is(node, 'RCTScrollView') || !node.props.horizontal) return [];
  const items = (parent: Element): Element[] =>
    hostChildrenOf(parent)
      .filter(isInFlow)
      .flatMap((child) => (typeof styleOf(child).width === 'number' ? [child] : [child, ...items(child)]));
  return items(node).flatMap((item) =>
    Object.entries(styleOf(item))
      .filter(([name, value]) => /^(padding|margin)/.test(name) && String(value).endsWith('%'))
      .map(([name, value]) => `${name}: ${value} counts from the whole width of a horizontal list`),
  );
}

/** The inset that the test's phone reports: so large that no other spacing is mistaken for it. */
export const BOTTOM_INSET = 333;

const leavesInset = (style: ViewStyle = {}) =>
  [style.paddingBottom, style.marginBottom, style.height].some((room) => Number(room) >= BOTTOM_INSET);

/** A list that reaches the bottom of the screen must end above Android's buttons and the iPhone's home indicator. */
function missingInset(node: Element) {
  if (!is(node, 'RCTScrollView') || node.props.horizontal) return [];
  const around = [node, ...ancestorsInWindow(node).filter(isHost)];
  if (around.slice(1).some((view) => is(view, 'RCTScrollView') && !view.props.horizontal)) return [];
  const below = around.flatMap((view) => siblingsOf(view).below).filter(isInFlow);
  const styles = [
    StyleSheet.flatten(node.props.contentContainerStyle),
    ...[...around, ...[node, ...below].flatMap(hostsIn)].map(styleOf),
  ];
  return styles.some(leavesInset) ? [] : ['a list ends without the bottom inset'];
}

export const faultsIn = (root: Element) =>
  hostsIn(root).flatMap((node) => [strayTexts, coveredField, percentageInStrip].flatMap((rule) => rule(node)));

export const insetFaultsIn = (root: Element) => hostsIn(root).flatMap(missingInset);
