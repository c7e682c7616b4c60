import { type ComponentProps, type ComponentType, createElement, lazy as reactLazy } from 'react';

type Loaded<Screen> = { default: Screen };
/**
 * `_result` is a private field that Expo's `import()` sets on its promise (expo/src/async-require/asyncRequireModule.ts,
 * SDK 57). It holds the module itself if that is already loaded: always on a phone, in a browser once it was fetched.
 * Should Expo drop the field, screens still load, but with React's delay.
 */
type Import<Screen> = Promise<Loaded<Screen>> & { _result?: Loaded<Screen> | Promise<Loaded<Screen>> };

const failedLoads = new Set<() => void>();

/** React caches a failed lazy import forever. After this call, the component's next render retries the import. */
export function forgetFailedLoads() {
  for (const forget of failedLoads) forget();
  failedLoads.clear();
}

/**
 * React's `lazy`, without its delay: React shows the empty fallback for at least 300 ms whenever a component loads just
 * after its first render. `load` prefetches the code.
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
      // biome-ignore lint/suspicious/noThenProperty: React calls it, and a promise would resolve asynchronously
      return { then: (take: (module: Loaded<Screen>) => void) => take(found) } as unknown as Promise<Loaded<Screen>>;
    });
  let current = attempt();
  function startOver() {
    current = attempt();
  }
  return Object.assign((props: ComponentProps<Screen>): React.JSX.Element => createElement(current, props), { load });
}
