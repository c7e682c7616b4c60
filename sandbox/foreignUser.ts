import type { Context } from 'hono';
import { bodyOf } from './control';
import { policies } from './data/policies';
import { appointments } from './services/doctorConsultation';
import { memberOf } from './services/family';
import { uuidOfToken } from './sessions';
import { people } from './state';

type Field = [name: string, value: string];

const fieldsIn = (value: unknown, name = ''): Field[] =>
  value && typeof value === 'object'
    ? Object.entries(value).flatMap(([key, inner]) => fieldsIn(inner, Array.isArray(value) ? name : key))
    : [[name, String(value)]];

/** Collects from the query and the body, at any depth. A multipart field may hold JSON. */
async function fieldsOf({ req }: Context) {
  const query = fieldsIn(req.queries());
  if (!/multipart|urlencoded/.test(req.header('Content-Type') ?? ''))
    return [...query, ...fieldsIn(bodyOf(await req.raw.clone().text()))];
  const form = await req.raw
    .clone()
    .formData()
    .catch(() => []);
  const parts = [...(form as Iterable<[string, string | Blob]>)].map(async ([name, part]) => {
    if (typeof part === 'string') return fieldsIn(bodyOf(part), name);
    return part.type.includes('json') ? fieldsIn(bodyOf(await part.text()), name) : [];
  });
  return [...query, ...(await Promise.all(parts)).flat()];
}

/** Logging in and registering need no token, and may be done while the former user's is still stored. */
const isPublic = (method: string, path: string) =>
  path.startsWith('/auth/') && !(method === 'PUT' && path === '/auth/v1/register/user');

/** Adding a policy is exempt: users type any number there, and are told if it already has an account. */
const OWN_POLICIES_ONLY = /^\/(policy-service\/(?!.*\/register\/policy$)|life-card\/)/;

/**
 * Whether the request names another user than its token does, or what belongs to one. Ids that belong to nobody
 * (of a notification, a registration, a removed member) are left to the services.
 */
export async function namesAnotherUser(c: Context) {
  const { method, path } = c.req;
  const own = uuidOfToken(c.req.header('Authorization'));
  if (!own || isPublic(method, path)) return false;

  const fields = await fieldsOf(c);
  const named = (wanted: string) => fields.filter(([name]) => name === wanted).map(([, value]) => value);
  const inPath = (pattern: RegExp) => pattern.exec(path)?.[1];

  const texts = [path, c.req.header('X-referenceid') ?? '', ...fields.map(([, value]) => value)];
  const policyNumbers = OWN_POLICIES_ONLY.test(path) ? [...path.split('/'), ...named('policyNumber')] : [];
  const memberIds = [
    inPath(/\/associate\/(\d+)$/),
    ...named('associateId'),
    ...(path.endsWith('/associate') ? named('id') : []),
  ];
  const profileId = Number(inPath(/\/(\d+)\/blood-sugar-tracker$/));
  const appointmentId = Number(inPath(/\/download-prescription\/(\d+)$/));

  return people.now.some(
    ({ profile: { uuid, id } }) =>
      uuid !== own &&
      (texts.some((text) => text.includes(uuid)) ||
        id === profileId ||
        policies.now[uuid]?.some(({ policyNumber }) => policyNumbers.includes(policyNumber)) ||
        memberIds.some((memberId) => memberOf(uuid, memberId)) ||
        appointments.now.some((appointment) => appointment.id === appointmentId && appointment.uuid === uuid)),
  );
}
