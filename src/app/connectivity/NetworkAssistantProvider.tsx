import { type ReactNode, useEffect, useRef, useState } from 'react';
import { lazy } from '@/base/lazy';
import { device } from '@/platform/device';
import { onReachability, reachability } from '@/platform/network';
import type { Reachability } from '@/platform/networkTypes';
import { secureStore } from '@/platform/secureStore';
import { useCousomerPortal } from '@/state/CousomerPortalProvider';
import { useCurrentRoutes } from '@/state/CurrentRoutesProvider';
import { resetTo } from '@/state/navigation';
import { OnDemand } from '../OnDemand';

const OfflineSheet = lazy(() => import('./OfflineSheet'));
const policyPages = ['PolicyDashboard', 'PremiumCertificate'];
/** A consultation reconnects by itself. Navigating away would lose it and its prescription. */
const consultations = ['DoctorChat', 'DoctorVideoCall'];

/** Shows the offline sheet, and on reconnection opens a screen that can reload. */
export function NetworkAssistantProvider({ children }: { children: ReactNode }) {
  const { currentRoutes } = useCurrentRoutes();
  const { paramsPolicyData } = useCousomerPortal();
  const [isOffline, setOffline] = useState(false);
  const isConnected = useRef(false);
  const mustRecover = useRef(false);

  async function recover() {
    mustRecover.current = false;
    if (consultations.includes(currentRoutes)) return;
    if (!(await secureStore.get('@Token').catch(() => null))) return;
    if (paramsPolicyData && policyPages.includes(currentRoutes))
      resetTo('PolicyDashboard', { policyNumber: paramsPolicyData });
    else resetTo('dashboard');
  }

  function judge(state: Reachability) {
    if (state.isConnected === null) return; // the network state is still unknown
    if (currentRoutes) isConnected.current = state.isConnected;
    setOffline(Boolean(currentRoutes) && !state.isConnected);
    if (!state.isConnected && !state.isInternetReachable) mustRecover.current = true;
    if (isConnected.current && mustRecover.current) void recover();
  }

  // A new subscription fires at once with the current state, so each screen is checked when it opens.
  useEffect(() => onReachability(judge), [currentRoutes, paramsPolicyData]);

  /** False while the connection is still missing. */
  async function retry() {
    const state = await reachability();
    judge(state);
    return state.isConnected === true && state.isInternetReachable !== false;
  }

  return (
    <>
      <OnDemand isNeeded={isOffline && device.model !== 'sdk_gphone64_arm64'}>
        <OfflineSheet isVisible={isOffline} onRetry={retry} />
      </OnDemand>
      {children}
    </>
  );
}
