import { type ComponentType, lazy as reactLazy } from 'react';

type Loaded<Screen> = { default: Screen };
/** Metro's import() tells at once what is there already: on a phone everything, in a browser what was fetched before. */
type Import<Screen> = Promise<Loaded<Screen>> & { _result?: Loaded<Screen> | Promise<Loaded<Screen>> };

/**
 * React's `lazy`, without its wait: React shows an empty page for 300 ms at least whenever a component comes a moment
 * later than it is drawn. `load` fetches the code beforehand.
 */
// biome-ignore lint/suspicious/noExplicitAny: as React declares it
export function lazy<Screen extends ComponentType<any>>(load: () => Import<Screen>) {
  const Component = reactLazy<Screen>(() => {
    const coming = load();
    const found = coming._result;
    if (!found || found instanceof Promise) return coming;
    // biome-ignore lint/suspicious/noThenProperty: React calls it, and a promise would answer a moment later
    return { then: (take: (module: Loaded<Screen>) => void) => take(found) } as unknown as Promise<Loaded<Screen>>;
  });
  return Object.assign(Component, { load });
}
