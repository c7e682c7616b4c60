/*
 * Shows an address in an embedded web view if its origin is on the given list, and otherwise
 * renders the children. The same mayLoad check serves a foreign first address and the loads that
 * the web view asks about. A loader covers the page until it is shown, and a failure replaces it
 * with a retry.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { log, logs } from '@/base/log';
import { openAddress } from '@/platform/app';
import { WebView } from '@/platform/WebView';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { WebviewLoader } from '@/ui/feedback/WebviewLoader';
import { opensInside } from '@/ui/sheets/ModalWithWebview/origins';
import type { NotificationBody } from '../bodyOf';

type Props = NonNullable<NotificationBody['page']> & {
  address?: string;
  /** Rendered when the URL may not be shown in the app. */
  children: ReactNode;
};

/**
 * Other schemes, such as "tel:", are not pages, so mayLoad passes them to the phone even when
 * opensOthers is false.
 */
const isPage = (address: string) => /^https?:/i.test(address);

/** A page of the insurer that fills the screen below the header. */
export function WebPage({ address, origins, opensOthers, children }: Props) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const isKnown = !!address && opensInside(address, origins);

  function mayLoad(next: string) {
    if (opensInside(next, origins)) return true;
    if (opensOthers || !isPage(next)) openAddress(next).catch(logs('No app on this phone opens the address.'));
    else log('A page of an unknown site stayed closed.');
    return false;
  }

  const begin = useEffectEvent(() => {
    if (address && !isKnown && isPage(address)) mayLoad(address);
  });
  // Depends on the address alone, so that a new render does not open the browser again; the effect
  // event still reads the latest props.
  useEffect(() => begin(), [address]);

  if (!isKnown) return children;
  // The failed state has unmounted the web view, so going back to "loading" mounts a new one,
  // which starts the load again.
  if (state === 'failed') return <ListState hasFailed onRetry={() => setState('loading')} />;
  return (
    <View style={{ flex: 1 }}>
      <WebView address={address} mayLoad={mayLoad} onLoad={() => setState('shown')} onFail={() => setState('failed')} />
      {state === 'loading' && <WebviewLoader />}
    </View>
  );
}
