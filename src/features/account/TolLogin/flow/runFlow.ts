import { onUserChange } from '@/base/userChange';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { tryLater } from '../tryLater';
import { AUDITS, type Audits } from './audits';
import { mergeInto } from './flowMemory';
import type { LoginHost } from './host';
import { MACHINES, type Step } from './machines';
import { type FlowName, jsonOf, type PingFlowStatus, parsed, type Situation, type Turn } from './pingFlow';
import { flowCookie } from './pingRequests';
import { messageOf, report } from './report';

const afterwards: PingFlowStatus[] = ['EXCHANGE_COMPLETE_SUCCESS', 'SUCCESSFUL_PASSWORD_RESET'];

function situationOf({ record, context }: Turn): Situation | undefined {
  const { status } = record;
  if (!status) return record.username && !context.trigger ? 'START' : undefined;
  if (status === 'FAILED') return status;
  if (Boolean(context.trigger) === afterwards.includes(status)) return undefined;
  if (status === 'DEVICE_SELECTION_REQUIRED' && record.device) return 'DEVICE_GIVEN';
  if (status === 'OTP_REQUIRED' && record.device) return 'OTHER_DEVICE_GIVEN';
  if (status === 'OTP_REQUIRED' && record.otpResend) return 'OTP_RESEND';
  if (status === 'OTP_REQUIRED' && record.otp) return 'OTP_GIVEN';
  if (status === 'PASSWORD_RESET_REQUIRED' && record.newPassword) return 'PASSWORD_GIVEN';
  return status;
}

/** Sends one request and remembers its cookie, which changes with every response. */
async function take(step: Step, given: Turn, host: LoginHost, audits?: Audits) {
  let { context } = given;
  try {
    const turn = step.prepare ? await step.prepare(given) : given;
    context = turn.context;
    const answer = await step.send(turn, host.memory);
    const { ok, record, text, pf } = answer;
    const cookie = pf === undefined ? undefined : flowCookie(context.idwUUID, pf);
    // A late response to an abandoned attempt must not replace the cookie of the next one.
    const memory = host.isInFront() || host.memory.flowId === turn.record.id ? host.memory : {};
    if (cookie) mergeInto(memory, { response: { cookie } });
    if (!ok || (step.refusesByStatus && record?.status === 'FAILED')) {
      report(audits?.refused, context, jsonOf(text));
      throw Object.assign(new Error(step.failure ?? text), { explanation: step.explain?.(answer, host) });
    }
    if (!record || !cookie) throw new Error('The answer held no record or no cookie');
    const added = step.adds?.(answer, turn);
    const next = { record: { ...record, ...added?.record }, context: { ...context, cookie, ...added?.context } };
    mergeInto(memory, { request: next.record, response: { ...added?.context } });
    step.accepted?.(next, memory);
    report(audits?.done, context);
    return next;
  } catch (failure) {
    report(audits?.failed, context, messageOf(failure));
    throw failure;
  }
}

async function advance(flow: FlowName, turn: Turn, host: LoginHost): Promise<unknown> {
  const situation = situationOf(turn);
  // A password reset holds even if the user has left, so biometric login must still drop the old password.
  if (!host.isInFront() && situation !== 'SUCCESSFUL_PASSWORD_RESET') return host.setLoading(false);
  const row = situation && MACHINES[flow][situation];
  if (!situation || !row) return tryLater(host);
  const audits = AUDITS[flow]?.[situation];
  if (typeof row !== 'function') return advance(flow, await take(row, turn, host, audits), host);
  report(audits?.done, turn.context, turn.record);
  host.setLoading(false);
  return row(turn, host);
}

/** Screens show the provider's errors themselves, but after a device choice only the limit error. */
function tell(failure: unknown, { record }: Turn, host: LoginHost) {
  const message = messageOf(failure);
  const refusal = parsed(message);
  const { explanation } = failure as { explanation?: string };
  const isForPage = record.device
    ? refusal?.details?.[0]?.code === 'OTP_RESEND_LIMIT'
    : refusal?.code || refusal?.status === 'FAILED';
  if (refusal) host.publishError(message);
  if (explanation) OrvantaToast.show({ text1: explanation, type: 'info' });
  else if (!isForPage) tryLater();
}

/** The caller of each step in flight. A second tap is ignored, but a screen that was left blocks no other. */
const underWay = new Map<string, LoginHost>();
onUserChange(() => underWay.clear());

/** Continues from a record until a screen takes over or the user has left. Errors are handled here. */
export async function runFlow(
  flow: FlowName,
  host: LoginHost,
  record: Turn['record'] = {},
  context: Turn['context'] = {},
) {
  const turn = { record, context };
  const step = [flow, record.id ?? record.username, situationOf(turn)].join();
  if (underWay.get(step)?.isInFront()) return;
  underWay.set(step, host);
  host.setIsError(false);
  host.setLoading(true);
  try {
    await advance(flow, turn, host);
  } catch (failure) {
    host.setLoading(false);
    if (!record.device) report(AUDITS[flow]?.ANY?.failed, context, messageOf(failure));
    if (!host.isInFront()) return;
    if (flow === 'login') host.setIsLoggedIn(false);
    tell(failure, turn, host);
  } finally {
    if (underWay.get(step) === host) underWay.delete(step);
  }
}
