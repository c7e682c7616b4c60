import { Hono } from 'hono';
import { checkCode, sendCode } from './oneTimeCodes';
import { people } from './state';

/** The older way to a new password, by policy number. The user's uuid stands for the transaction. */
export const securityService = new Hono()
  .basePath('/security/forgot-password')
  .post('/verify-account', async (c) => {
    const { policyNumber } = await c.req.json<{ policyNumber?: string }>();
    const person = people.now.find(({ profile }) => policyNumber && profile.policyNumber === policyNumber);
    if (!person) return c.json({ message: 'Unknown policy' }, 400);
    const { uuid, primaryContactNumber: mobileNumber } = person.profile;
    sendCode({ uuid });
    return c.json({ data: { mobileNumber, transactionId: uuid } });
  })
  .post('/verify-otp', async (c) => {
    const { transactionId: uuid, userEnteredOTP: otp } = await c.req.json<Record<string, string>>();
    return checkCode({ uuid, otp }) === true ? c.json({ data: {} }) : c.json({ message: 'Wrong code' }, 400);
  });
