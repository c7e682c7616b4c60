/*
 * Picks a loader by name and renders nothing for an unknown one, including inherited names such as
 * toString.
 */
import { LazyLoader } from './LazyLoader';
import { PreLoader } from './PreLoader';

const loaders: Record<string, () => React.JSX.Element> = { Preloader: PreLoader, Lazyloader: LazyLoader };

export function Loader({ type = 'Preloader' }: { type?: string }) {
  const Chosen = Object.hasOwn(loaders, type) ? loaders[type] : undefined;
  return Chosen ? <Chosen /> : null;
}
