import { type ComponentProps, type ComponentType, createElement, lazy as reactLazy } from 'react';

type Loaded<Screen> = { default: Screen };
/**
 * `_result` is a private field that Expo's `import()` sets on its promise (expo/src/async-require/asyncRequireModule.ts,
 * SDK 57). It holds the module itself if that is already loaded: always on a phone, in a browser once it was fetched.
 * Should Expo drop the field, screens still load, but with React's delay.
 */
type Import<Screen> = Promise<Loaded<Screen>> & { _result?: Loaded<Screen> | Promise<Loaded<Screen>> };

const failedLoads = new Set<() => void>();

/** React remembers for good that a component's code could not be fetched. After this, its next render fetches anew. */
export function forgetFailedLoads() {
  for (const forget of failedLoads) forget();
  failedLoads.clear();
}

/**
 * React's `lazy`, without its wait: React shows an empty page for 300 ms at least whenever a component comes a moment
 * later than it is drawn. `load` fetches the code beforehand.
 */
// biome-ignore lint/suspicious/noExplicitAny: as React declares it
export function lazy<Screen extends ComponentType<any>>(load: () => Import<Screen>) {
  const attempt = () =>
    reactLazy<Screen>(() => {
      const coming = load();
      const found = coming._result;
      if (!found || found instanceof Promise) {
        coming.catch(() => failedLoads.add(startOver));
        return coming;
      }
      // biome-ignore lint/suspicious/noThenProperty: React calls it, and a promise would answer a moment later
      return { then: (take: (module: Loaded<Screen>) => void) => take(found) } as unknown as Promise<Loaded<Screen>>;
    });
  let current = attempt();
  function startOver() {
    current = attempt();
  }
  return Object.assign((props: ComponentProps<Screen>): React.JSX.Element => createElement(current, props), { load });
}
