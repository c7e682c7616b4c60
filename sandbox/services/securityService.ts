/*
 * Handles login, password recovery and registration as steps tied together by a transaction.
 * `begin` stores what is to be done under a random id and sends a code for it, `proven` checks the
 * code and marks the transaction, and the final step acts on the marked entry. Members and
 * transactions are held in memory, and recovery also reaches the people in shared state. Tokens
 * are issued for a user name, by which the profile route finds the member again.
 */
import { randomUUID } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { checkCode, sendCode } from '../data/oneTimeCodes';
import { endToken, issueTokens, uuidOfToken } from '../sessions';
import { people, resettable } from '../state';

/** An account of the second market: the mobile number is its login name. */
type Member = {
  userName: string;
  password: string;
  name: string;
  policyNumber?: string | null;
  /**
   * Set by the first password change, after which change-password/save refuses another. Recovery
   * neither checks nor sets it.
   */
  isPasswordNew?: boolean;
};
const members = resettable((): Member[] => [
  { userName: '9800000001', password: 'Everest24', name: 'Maya Gurung', policyNumber: 'NP1001' },
]);
const memberBy = (userName?: string) => members.now.find((member) => member.userName === userName);
/**
 * Returns the stored member itself, so callers can change it in place. An unknown name without a
 * password compares undefined with undefined, but the result is still undefined.
 */
function memberWith(userName: string | undefined, password: string | undefined) {
  const member = memberBy(userName);
  return member?.password === password ? member : undefined;
}

/** Policies whose holders have no account yet, with their number. */
const POLICIES: Record<string, string> = { NP2001: '9800000002' };

/**
 * Login stores owner and userName, recovery has an owner but no userName, and registration has a
 * userName but no owner. The final steps test for the field they need, so a recovery transaction
 * cannot log in and a registration cannot set a password.
 */
type Transaction = { owner?: { password?: string }; userName?: string; isProven?: boolean };
const transactions = resettable(() => new Map<string, Transaction>());

/** Sends a code for what is to be done. */
function begin(transaction: Transaction) {
  // The same id names the transaction for the client and the code for sendCode, so checkCode must
  // be given it as uuid.
  const transactionId = randomUUID();
  transactions.now.set(transactionId, transaction);
  sendCode({ uuid: transactionId });
  return transactionId;
}

/** The app allows four attempts. */
function proven(uuid: string, otp: string) {
  const transaction = transactions.now.get(uuid);
  // An unknown transaction is turned away before the code is checked. The mark below is set on the
  // stored object, where later requests find it.
  if (!transaction || checkCode({ uuid, otp }, 4) !== true) return undefined;
  transaction.isProven = true;
  return transaction;
}

const refuse = (c: Context, errCode: number, desc: string, status: 400 | 403 | 409 = 400) =>
  c.json({ errors: [{ errCode, desc }] }, status);

type Identity = { isCustomer?: boolean; policyNumber?: string; mobileNumber?: string };

/** Policy holders of the first market can recover their password here too. */
function ownerOf({ isCustomer, policyNumber, mobileNumber }: Identity) {
  // The test for policyNumber matters: members may have none, and a request without one would
  // otherwise match them.
  const member = isCustomer
    ? members.now.find((known) => policyNumber && known.policyNumber === policyNumber)
    : memberBy(mobileNumber);
  if (member) return { owner: member, mobileNumber: member.userName };
  // People of the first market are found by policy number alone, so a request with just a mobile
  // number ends with the members.
  const person = people.now.find(({ profile }) => isCustomer && policyNumber && profile.policyNumber === policyNumber);
  return person && { owner: person, mobileNumber: person.profile.primaryContactNumber };
}

/** The older login, recovery and change of passwords. */
export const securityService = new Hono()
  .basePath('/security')
  .post('/authenticate', async (c) => {
    const { userName, password } = await c.req.json();
    const owner = memberWith(userName, password);
    if (!owner)
      return c.json({ errDesc: 'Invalid username or invalid password or your account have been locked' }, 401);
    return c.json({ data: { transactionId: begin({ owner, userName }) } });
  })
  .post('/verify-otp', async (c) => {
    const { transactionId, otp } = await c.req.json();
    // The userName is missing both after a wrong code and for a recovery transaction; either way
    // no tokens are issued.
    const userName = proven(transactionId, otp)?.userName;
    if (!userName) return refuse(c, 1003, 'Wrong code');
    const { access_token: Token, refresh_token } = issueTokens(userName);
    return c.json({ data: { Token, refresh_token } });
  })
  .get('/authenticated/profile', (c) => {
    const member = memberBy(uuidOfToken(c.req.header('Authorization')));
    if (!member) return c.json({ message: 'Unauthorized' }, 401);
    const { userName, name } = member;
    const user = {
      userName,
      mobileNumber: userName,
      name,
      email: 'maya@example.test',
      healthSubscriptionLevel: 'Standard',
      status: 'Active',
      analyticsVisitorID: `visitor-${userName}`,
      userAddress: { street: 'Durbar Marg 12', city: 'Kathmandu' },
    };
    return c.json({ data: { user } });
  })
  .post('/smlogout', (c) => {
    // endToken is given the bare token without its prefix. The reply is the same when no header
    // was sent.
    endToken(c.req.header('Authorization')?.replace('Bearer ', '') ?? '');
    return c.json({});
  })
  .post('/forgot-password/verify-account', async (c) => {
    const found = ownerOf(await c.req.json());
    if (!found) return refuse(c, 1001, 'Unknown account');
    // `found` holds the account object itself, which is how the save step later reaches the right
    // record.
    return c.json({ data: { mobileNumber: found.mobileNumber, transactionId: begin(found) } });
  })
  .post('/forgot-password/verify-otp', async (c) => {
    const { transactionId, userEnteredOTP } = await c.req.json();
    return proven(transactionId, userEnteredOTP) ? c.json({ data: {} }) : refuse(c, 1003, 'Wrong code');
  })
  .post('/forgot-password/save', async (c) => {
    const { transactionId, newPassword } = await c.req.json();
    const transaction = transactions.now.get(transactionId);
    // The code must have been confirmed under this same id by forgot-password/verify-otp.
    if (!transaction?.isProven || !transaction.owner) return refuse(c, 1004, 'The number is not confirmed');
    // The owner is the live record in members or people, so the new password counts from the next
    // login.
    transaction.owner.password = newPassword;
    return c.json({ data: {} });
  })
  .post('/change-password/verify', async (c) => {
    const { mobileNumber, oldPassword } = await c.req.json();
    return memberWith(mobileNumber, oldPassword) ? c.json({ data: {} }) : refuse(c, 1001, 'Wrong password');
  })
  .post('/change-password/save', async (c) => {
    const { mobileNumber, oldPassword, newPassword } = await c.req.json();
    const member = memberWith(mobileNumber, oldPassword);
    // The old password is checked again, because the verify step leaves no trace that could be
    // relied on here.
    if (!member) return refuse(c, 1001, 'The old password is wrong.');
    if (member.isPasswordNew) return refuse(c, 1002, 'Changed too recently', 403);
    Object.assign(member, { password: newPassword, isPasswordNew: true });
    return c.json({ data: {} });
  });

/** Accounts of the second market. */
export const olderRegistration = new Hono()
  .basePath('/registration/v1')
  .post('/users/verify', async (c) => {
    const { isCustomer, policyNumber = null, ...given } = await c.req.json();
    // Without isCustomer in the test, a missing policy number would be null here and match members
    // who registered with null.
    if (members.now.some((member) => isCustomer && member.policyNumber === policyNumber))
      return refuse(c, 2013, 'This policy number has an account already. Please log in.');
    // For a policy holder the number comes from POLICIES and not from the request; NP2001 leads to
    // the number listed there. Others register with the number they send.
    const mobileNumber = isCustomer ? POLICIES[policyNumber] : given.mobileNumber;
    if (!mobileNumber) return refuse(c, 2001, 'Unknown policy');
    const found = { isCustomer, policyNumber, mobileNumber, name: given.name ?? null };
    return c.json({ data: { ...found, transactionId: begin({ userName: mobileNumber }) } });
  })
  .post('/verify-otp', async (c) => {
    const { transactionId, userEnteredOTP } = await c.req.json();
    const transaction = proven(transactionId, userEnteredOTP);
    if (!transaction) return refuse(c, 1003, 'Wrong code');
    const next = randomUUID();
    // The new id leads to the same object, already marked as proven, and the client registers with
    // it.
    transactions.now.set(next, transaction);
    return c.json({ data: { transactionId: next } });
  })
  .post('/users/register', async (c) => {
    const { transactionId, policyNumber, password, name } = await c.req.json();
    const { isProven, userName } = transactions.now.get(transactionId) ?? {};
    if (!isProven || !userName) return refuse(c, 1004, 'The number is not confirmed');
    // An account for this number may have been made since the code was sent, so this is checked
    // just before adding one. User names stay unique that way, which memberBy needs, as it returns
    // the first match.
    if (memberBy(userName)) return refuse(c, 2014, 'User exists', 409);
    members.now.push({ userName, password, name: name ?? userName, policyNumber });
    return c.json({ data: { mobileNumber: userName } });
  });
