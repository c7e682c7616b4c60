import { reportAudit } from '@/state/hooks/useUserAduitActivities';
import { ANSWER, type Audit, MESSAGE } from './audits';
import type { PingFlowContext } from './pingFlow';

export const messageOf = (failure: unknown) => (failure instanceof Error ? failure.message : '');

/** Reports a step to the audit log. `cause` is the provider's response or the error message. */
export function report(audit: Audit | undefined, { username }: PingFlowContext = {}, cause?: unknown) {
  if (!audit) return;
  const { isNamed, errorRemarks, ...texts } = audit;
  reportAudit({
    ...texts,
    identifier: isNamed ? username : undefined,
    errorRemarks: errorRemarks === ANSWER || errorRemarks === MESSAGE ? cause : errorRemarks,
  });
}
