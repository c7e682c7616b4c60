import { Hono } from 'hono';
import { checkCode, sendCode } from '../data/oneTimeCodes';
import {
  addPerson,
  answerRefusal,
  changeNumber,
  checkCredentials,
  giveAccount,
  knownGivenName,
  NUMBER_IN_MAINTENANCE,
  Refusal,
  refuse,
  register,
  registrations,
} from '../data/registrations';
import { basicCredentials, endToken, issueTokens, uuidOfRefreshToken, uuidOfToken } from '../sessions';
import { people, personBy, personByLogin } from '../state';

/** The registration or the member that a request is about. */
function registrationOf(uuid?: string) {
  const found = registrations.now.get(uuid ?? '');
  if (!found) throw new Refusal('RGR006', 'No such registration');
  return found;
}
function provenRegistration(uuid?: string) {
  const found = registrationOf(uuid);
  if (!found.isProven) throw new Refusal('RGR007', 'The number is not confirmed');
  return found;
}

function tokensByCode({ uuid, otp }: Record<string, string>) {
  if (otp) {
    const left = checkCode({ uuid, otp }, 6);
    if (left !== true) return { error: left ? 'OTP001' : 'OTP002' };
  }
  return personBy(uuid) ? issueTokens(uuid as string) : { error: 'invalid_grant' };
}

const byPolicyNumber = {
  loginType: 'POLICY_NUMBER',
  loginTypeErrorTitle: 'This is a policy number',
  loginTypeErrorDescription:
    'Please log in with the username (email) of your account. If you do not have an account yet, you can register with your policy number.',
};

function unknownIdentifier(id: string): [errorCode: string, desc: string] {
  if (id === 'locked@example.test') return ['LGN012', 'Too many attempts'];
  if (/^p?\d+$/.test(id)) return ['LGN005', 'Policy not registered'];
  return id.includes('@') ? ['LGN007', 'Email not registered'] : ['LGN003', 'Username not registered'];
}

export const authService = new Hono()
  .basePath('/auth')
  .onError(answerRefusal)
  .get('/check-app-version/v1/check', (c) => c.json({ success: true }))
  .get('/v2/login', (c) => {
    const id = c.req.query('id')?.toLowerCase() ?? '';
    if (id === 'maintenance@example.test') return c.json({ data: { lifeLineDown: true } });
    if (personByLogin(id)) return c.json({ data: { loginType: 'USERNAME', lifeLineDown: false } });
    if (people.now.some(({ profile }) => profile.policyNumber?.toLowerCase() === id))
      return c.json({ data: byPolicyNumber });
    const [errorCode, desc] = unknownIdentifier(id);
    return refuse(c, errorCode, desc);
  })
  .post('/v2/login', async (c) => {
    const { id, dob } = await c.req.json<{ id?: string; dob?: string }>();
    const person = people.now.find(
      ({ profile }) =>
        id &&
        profile.policyNumber?.toLowerCase() === id.toLowerCase() &&
        profile.dateOfBirth?.split('/').reverse().join('-') === dob,
    );
    if (!person) return refuse(c, 'LGN001', 'No such policy');
    const { uuid, primaryContactNumber } = person.profile;
    return c.json({ data: { uuid, phoneNumber: primaryContactNumber?.replace('+', '') } });
  })
  .post('/v1/register/policy', async (c) => {
    const applicant = await c.req.json();
    if (applicant.msisdn === NUMBER_IN_MAINTENANCE) return c.json({ lifeLineDown: true });
    const registration = register(applicant);
    registrations.now.set(registration.uuid, registration);
    return c.json({ uuid: registration.uuid, phoneNumber: registration.phoneNumber, lifeLineDown: false });
  })
  .put('/v1/register/policy', async (c) => {
    const { uuid, msisdn } = await c.req.json();
    if (msisdn === NUMBER_IN_MAINTENANCE) return c.json({ lifeLineDown: true });
    changeNumber(registrationOf(uuid), msisdn);
    return c.json({ uuid, phoneNumber: msisdn, lifeLineDown: false });
  })
  .get('/v1/register/given-name', (c) => c.json({ data: knownGivenName(c.req.query('msisdn') ?? '') }))
  .get('/v1/register/is-ping-user', (c) => {
    const person = personByLogin(c.req.query('emailId'));
    return c.json(person !== undefined && person.password === undefined);
  })
  .post('/v1/register/user', async (c) => {
    const { uuid, username, password, firstName, lastName } = await c.req.json();
    const registration = provenRegistration(uuid);
    checkCredentials({ username, password });
    Object.assign(registration, { username, password, firstName, lastName });
    return c.json({ uuid });
  })
  // A member who has given no more than a name gets a full account.
  .put('/v1/register/user', async (c) => {
    const account = await c.req.json();
    const person = personBy(uuidOfToken(c.req.header('Authorization')));
    if (!person || person.profile.uuid !== c.req.header('X-referenceid'))
      return c.json({ message: 'Unauthorized' }, 401);
    checkCredentials(account);
    giveAccount(person, account);
    return c.json({ uuid: person.profile.uuid });
  })
  .post('/v1/register/confirm', async (c) => {
    const { uuid, password, givenName } = await c.req.json();
    if (personBy(uuid)) return c.json({ uuid });
    const registration = provenRegistration(uuid);
    if (password !== registration.password) throw new Refusal('RGR008', 'The password is not the registered one');
    registration.givenName = givenName;
    addPerson(registration);
    return c.json({ uuid });
  })
  .post('/v1/otp/sendOtp', async (c) => {
    const request = await c.req.json();
    if (!personBy(request.uuid)) registrationOf(request.uuid);
    return sendCode(request) ? c.json({ uuid: request.uuid }) : refuse(c, 'OTP003', 'Too many codes');
  })
  .post('/v1/otp/validate', async (c) => {
    const request = await c.req.json();
    const registration = registrationOf(request.uuid);
    const left = checkCode(request);
    if (left === 0) return refuse(c, 'OTP002', 'No attempts left');
    // The app reads the number of attempts from its position in this sentence.
    if (left !== true) return refuse(c, 'OTP001', 'Wrong code', `Please enter a valid OTP. You have: ${left}`);
    registration.isProven = true;
    return c.json({ uuid: request.uuid });
  })
  .post('/oauth2/token', async (c) => {
    const form = await c.req.parseBody<Record<string, string>>();
    if (form.grant_type === 'basic') {
      if (!basicCredentials(c)[1]) return c.json({ error: 'invalid_client' }, 401);
      const answer = tokensByCode(form);
      return c.json(answer, 'error' in answer ? 400 : 200);
    }
    const uuid = uuidOfRefreshToken(form.refresh_token);
    return uuid ? c.json(issueTokens(uuid)) : c.json({ error: 'invalid_grant' }, 400);
  })
  .post('/oauth2/revoke', async (c) => {
    const { token } = await c.req.parseBody<Record<string, string>>();
    const [user, password] = basicCredentials(c);
    if (!user || !password) return c.json({ error: 'invalid_client' }, 401);
    endToken(token ?? '');
    return c.body(null, 200);
  });
