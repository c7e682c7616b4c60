/*
 * Reads and changes the profiles of people held in shared state. Both PUT routes bring their
 * bodies into one form with changesIn and pass it to `change`, which finds the person, asks
 * refusalOf and only then writes to the record. Deleting a field asks refusalOf too. The remaining
 * routes keep BMI results, check details for a membership upgrade, and take the reason for leaving
 * and the deletion of an account.
 */
import { type Context, Hono } from 'hono';
import type { UserProfile } from '@/base/profile';
import type { MembershipUpgradeRequest } from '@/services/requests/profile';
import { keepResult } from '../data/healthResults';
import { signedIn } from '../sessions';
import { personBy } from '../state';
import { trackerSummary } from './bloodSugar';

const reasons = [
  'I no longer need the app',
  'I have another account',
  'The app is difficult to use',
  'I am worried about my privacy',
  'I no longer have a policy',
  'Other',
].map((question, index) => ({ id: index + 1, question }));

/**
 * Together with `numbers`, this is the list of fields a request body may set. Others are dropped,
 * so a body cannot change membership, for example.
 */
const texts = [
  'dateOfBirth',
  'gender',
  'email',
  'firstName',
  'lastName',
  'primaryContactNumber',
  'secondaryContactNumber',
] as const;
const numbers = ['height', 'weight'] as const;
/**
 * The fields that may be emptied by DELETE. The photo is not listed, because its name in the URL
 * differs from its name in the profile.
 */
const removable = ['dateOfBirth', 'secondaryContactNumber', ...numbers] as const;

type Sent = { payload?: string; [field: string]: unknown };

/** What the request changes; the referral code comes without a name. */
function changesIn({ payload, ...body }: Sent): Partial<UserProfile> {
  // A payload takes precedence over other fields in the body. An empty one becomes null and so
  // clears the referral code.
  if (payload !== undefined) return { referralCode: payload || null };
  // Testing with `in` keeps a field that was sent as null or as empty text, and leaves out one
  // that was not sent, so untouched fields keep their values.
  return Object.fromEntries([
    ...texts.filter((field) => field in body).map((field) => [field, body[field]]),
    ...numbers.filter((field) => field in body).map((field) => [field, Number(body[field])]),
  ]);
}

/** The profile fields for the name in the URL. Height and weight come together. */
function fieldsOf(name: string, payload: string) {
  // "170,65" gives height "170" and weight "65", still as text; changesIn makes numbers of them.
  // It also drops a name it does not know, and the request then ends as "Nothing to change."
  if (name !== 'height_weight') return { [name]: payload };
  const [height, weight] = payload.split(',');
  return { height, weight };
}

function refusalOf(changes: Partial<UserProfile>, { membership, dateOfBirth }: UserProfile) {
  if (!Object.keys(changes).length) return 'Nothing to change.';
  // Members above Basic may still fill in a date of birth that is missing; they just cannot
  // replace one.
  if ('dateOfBirth' in changes && dateOfBirth && membership !== 'Basic')
    return 'Only Basic Membership users can change date of birth.';
  // Empty and null values skip the format checks, so an email or a referral code can be cleared.
  if (changes.email && !/^\S+@\S+\.\w+$/.test(changes.email)) return 'Invalid email.';
  if (changes.referralCode && !/^[A-Z]{3}\d{4}$/i.test(changes.referralCode)) return 'This referral code is not valid.';
  return undefined;
}

function change(c: Context, changes: Partial<UserProfile>) {
  const person = personBy(c.req.param('uuid'));
  const message = person ? refusalOf(changes, person.profile) : 'Unknown user.';
  // Nothing is written before this point, so a refused request leaves the record as it was, even
  // if only one of its fields was wrong.
  if (!person || message) return c.json({ message }, 400);
  Object.assign(person.profile, changes);
  return c.json({ success: true });
}

export const profileService = new Hono()
  .basePath('/profile-service')
  .use(signedIn)
  .get('/v1/user-profile/:uuid', (c) => {
    const profile = personBy(c.req.param('uuid'))?.profile;
    return c.json(profile ? { ...profile, bloodSugarTracker: trackerSummary(profile.uuid) } : {});
  })
  .put('/v2/user-profile/:uuid', async (c) => change(c, changesIn(await c.req.json<Sent>())))
  // The health tools send one value without its name, or a body's height and weight.
  .put('/v1/user-profile/:uuid/:field', async (c) => {
    // The payload must be taken out here: changesIn would read it as a referral code, whatever
    // field the URL names.
    const { payload, ...body } = await c.req.json<Sent>();
    return change(c, changesIn(payload === undefined ? body : fieldsOf(c.req.param('field'), payload)));
  })
  .post('/v1/user-profile/:uuid/bmi', async (c) => {
    const { height, weight, result, associateId } = await c.req.json<Record<string, string>>();
    const person = personBy(c.req.param('uuid'));
    // Number gives NaN for missing or unreadable values, so these are refused along with 0.
    if (!person || !Number(height) || !Number(weight) || !Number(result))
      return c.json({ message: 'Unknown user, or a field is missing.' }, 400);
    // With an associateId the request succeeds, but no result is kept for this user.
    if (!associateId)
      keepResult(person.profile.uuid, 'BMI Calculator', {
        result,
        bmiWeight: Number(weight),
        bmiHeight: Number(height),
      });
    return c.json({ success: true });
  })
  .delete('/v1/user-profile/:uuid/:field', (c) => {
    const person = personBy(c.req.param('uuid'));
    const field =
      c.req.param('field') === 'photo' ? 'profilePhoto' : removable.find((name) => name === c.req.param('field'));
    const message = !person || !field ? 'Unknown user or field.' : refusalOf({ [field]: null }, person.profile);
    // The message already covers a missing person or field; the two are tested again so that the
    // compiler knows both exist below.
    if (message || !person || !field) return c.json({ message }, 400);
    person.profile[field] = null;
    return c.json({ success: true });
  })
  .put('/v1/user-membership/upgrade', async (c) => {
    const { uuid, policyNumber, dob } = await c.req.json<Partial<MembershipUpgradeRequest>>();
    // The date must equal the stored text exactly. The route only confirms that the details match
    // and leaves the membership as it is.
    const isOwn = !!personBy(uuid) && !!policyNumber && personBy(uuid)?.profile.dateOfBirth === dob;
    return isOwn ? c.json({ success: true }) : c.json({ message: 'The details do not belong together.' }, 400);
  })
  .get('/v1/questions/get', (c) => c.json({ data: reasons }))
  .post('/v1/questions/save-answer', async (c) => {
    // The field is spelled uuId here and in the deletion route, but uuid in the upgrade route.
    const { questionId, uuId } = await c.req.json<{ questionId?: number; uuId?: string }>();
    const isKnown = personBy(uuId) && reasons.some(({ id }) => id === questionId);
    return isKnown ? c.json({ success: true }) : c.json({ message: 'Unknown user or question.' }, 400);
  })
  .put('/v1/user-deletion/update-status', async (c) => {
    const { uuId } = await c.req.json<{ uuId?: string }>();
    const person = personBy(uuId);
    if (!person) return c.json({ success: false }, 400);
    person.password = undefined; // the account is being deleted
    return c.json({ success: true });
  });
