import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/keyValueStore';

type AuditReport = {
  uuId?: string;
  identifier?: string;
  /** Without one, nothing is sent. */
  status?: string;
  errorSteps?: string;
  /** A text, or the identity provider's response. */
  errorRemarks?: unknown;
  comments?: string;
};
const nobody = 'User not login';

async function send({ uuId, identifier, status, errorSteps, errorRemarks, comments }: AuditReport) {
  if (!status) return;
  const typed = await keyValueStore.get('@identifierAduit');
  const { saveUserAudit } = await import('@/services/requests/userActivity');
  const body = {
    uuId: uuId || nobody,
    platform: device.os,
    platformVersion: device.osVersion,
    identifier: typed || identifier || nobody,
    osVersion: device.release ?? '0.0.0',
    device: device.model ?? 'Unknown device',
    status,
    errorSteps,
    errorRemarks,
    comments,
  };
  await saveUserAudit(body);
}

/** Reports a step of a login or registration, in the background. */
export const reportAudit = (report: AuditReport) => void send(report).catch(() => {});

/** An alias, and no hook. Components call `reportAudit`: the React Compiler skips them otherwise. */
export const useUserAduitActivities = reportAudit;
