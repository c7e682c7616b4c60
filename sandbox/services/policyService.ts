/*
 * Registers policy holders, sends and checks one-time codes, and follows documents on their way. A
 * registration is stored under its uuid, and validating a code for that uuid later hands the
 * policy to the profile. Document codes use the same two functions with a key made of uuid and
 * policy number. Errors thrown in the handlers go to answerRefusal.
 */
import { Hono } from 'hono';
import { confirmReceipt, trackingOf } from '../data/documentTracking';
import { checkCode, sendCode } from '../data/oneTimeCodes';
import { agent, contractBy, givePolicy, isHeld } from '../data/policies';
import { answerRefusal, Refusal, register, registrations } from '../data/registrations';
import { signedIn } from '../sessions';

type Receipt = { uuid?: string; policyNumber?: string; otp?: string; isResend?: boolean };

/** The code that confirms a delivered document belongs to the policy. */
const ofDocument = ({ uuid, policyNumber, ...request }: Receipt) => ({ ...request, uuid: `${uuid} ${policyNumber}` });

const sent = (isSent: boolean) =>
  Response.json({ status: isSent ? 'OTP_SENT' : 'FAILED' }, { status: isSent ? 200 : 400 });
/**
 * Only `true` means the code was right; a number means failure, so a plain truth test would accept
 * 2. Unlike `sent`, this answers 200 either way, and clients must read the status in the body.
 */
const checked = (left: number | true) => Response.json({ status: left === true ? 'OTP_VALIDATED' : 'FAILED' });

export const policyService = new Hono()
  .basePath('/policy-service/api/v1')
  .onError(answerRefusal)
  .use(signedIn)
  .get('/agent/details-by-uuid', (c) => c.json({ data: agent }))
  .post('/register/policy', async (c) => {
    const applicant = await c.req.json();
    // This comes before register, so a policy that is already held leaves no new registration
    // behind.
    if (isHeld(applicant.policyNumber)) throw new Refusal('RGR003', 'The policy has an account');
    const registration = register(applicant);
    registrations.now.set(registration.uuid, registration);
    const { uuid, phoneNumber, policyNumber } = registration;
    return c.json({ uuid, phoneNumber, policyNumber });
  })
  .post('/otp/sendOtp', async (c) => sent(sendCode(await c.req.json())))
  .post('/otp/validate', async (c) => {
    const request = await c.req.json();
    const left = checkCode(request);
    // A code can be valid for a uuid that has no registration. It is then confirmed without giving
    // out a policy.
    const policyNumber = registrations.now.get(request.uuid)?.policyNumber;
    if (left === true && policyNumber) givePolicy(request.profileUuid, policyNumber);
    return checked(left);
  })
  .post('/document-tracker/sendOtp', async (c) => sent(sendCode(ofDocument(await c.req.json()))))
  .post('/document-tracker/otp/validate', async (c) => {
    const receipt: Receipt = await c.req.json();
    // Sending and checking must both go through ofDocument: uuid "u1" with policy "P1" becomes "u1
    // P1" in each, and a different policy number makes a different key.
    const left = checkCode(ofDocument(receipt));
    if (left === true) confirmReceipt(receipt.policyNumber);
    return checked(left);
  })
  .post('/policy/document-tracker', async (c) => {
    const policy = contractBy((await c.req.json()).policyNumber);
    const data = policy && trackingOf(policy);
    return c.json(data ? { status: true, data, message: '' } : { status: false, message: 'Nothing is on its way.' });
  });
