import { lazy } from '@/base/lazy';
import { useTimeout } from '@/state/TimeoutProvider';
import { OnDemand } from '../OnDemand';

const SessionTimeoutPop = lazy(() => import('./SessionTimeoutPop'));

export function SessionPopups() {
  const { sessionTimeout, remindToReg } = useTimeout();
  return (
    <OnDemand isNeeded={sessionTimeout || remindToReg}>
      <SessionTimeoutPop />
    </OnDemand>
  );
}
