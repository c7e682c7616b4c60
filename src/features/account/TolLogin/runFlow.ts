import { AUDITS, type Audits } from './audits';
import { mergeInto } from './flowMemory';
import type { LoginHost } from './host';
import { MACHINES, type Step } from './machines';
import type { FlowName, PingFlowStatus, Situation, Turn } from './pingFlow';
import { flowCookie, parsed } from './pingRequests';
import { messageOf, report } from './report';
import { tryLater } from './tryLater';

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

/** Sends one request and remembers its cookie, which changes with every answer. */
async function take(step: Step, given: Turn, host: LoginHost, audits?: Audits) {
  let { context } = given;
  try {
    const turn = step.prepare ? await step.prepare(given) : given;
    context = turn.context;
    const answer = await step.send(turn, host.memory);
    const { ok, record, text, pf } = answer;
    const cookie = pf === undefined ? undefined : flowCookie(context.idwUUID, pf);
    if (cookie) mergeInto(host.memory, { response: { cookie } });
    if (!ok || (step.refusesByStatus && record?.status === 'FAILED')) {
      report(audits?.refused, context, record);
      step.refused?.(answer, host);
      throw new Error(step.failure ?? text);
    }
    if (!record || !cookie) throw new Error('The answer held no record or no cookie');
    const added = step.adds?.(answer, turn);
    const next = { record: { ...record, ...added?.record }, context: { ...context, cookie, ...added?.context } };
    mergeInto(host.memory, { request: next.record, response: { ...added?.context } });
    step.accepted?.(next, host.memory);
    report(audits?.done, context);
    return next;
  } catch (failure) {
    report(audits?.failed, context, messageOf(failure));
    throw failure;
  }
}

async function advance(flow: FlowName, turn: Turn, host: LoginHost): Promise<unknown> {
  const situation = situationOf(turn);
  const row = situation && MACHINES[flow][situation];
  if (!situation || !row) return tryLater(host);
  const audits = AUDITS[flow]?.[situation];
  if (typeof row !== 'function') return advance(flow, await take(row, turn, host, audits), host);
  report(audits?.done, turn.context, turn.record);
  host.setLoading(false);
  return row(turn, host);
}

/** A second tap while the same step is under way changes nothing. */
const underWay = new Set<string>();

/** Goes on from a record until a page takes over. Failures end here: the pages hear of refusals only. */
export async function runFlow(
  flow: FlowName,
  host: LoginHost,
  record: Turn['record'] = {},
  context: Turn['context'] = {},
) {
  const turn = { record, context };
  const step = [flow, record.id ?? record.username, situationOf(turn)].join();
  if (underWay.has(step)) return;
  underWay.add(step);
  host.setIsError(false);
  host.setLoading(true);
  try {
    await advance(flow, turn, host);
  } catch (failure) {
    const message = messageOf(failure);
    const refusal = parsed(message);
    host.setLoading(false);
    if (flow === 'login') host.setIsLoggedIn(false);
    if (refusal) host.publishError(message);
    // The pages have a sheet of their own for the limit only.
    if (!record.device) report(AUDITS[flow]?.ANY?.failed, context, message);
    else if (refusal?.details?.[0]?.code !== 'OTP_RESEND_LIMIT') tryLater(host);
  } finally {
    underWay.delete(step);
  }
}
