/*
 * Manages the family members of an account, and profile photos. The routes find members through
 * familyOf and memberOf in the families map. Adding and removing put a new list into the map,
 * while edits and photos change the member object in place. The photo route also serves the user's
 * own profile, when the request names no associate.
 */
import { Hono } from 'hono';
import type { FamilyMember } from '@/services/requests/profile';
import { picture } from '../data/pictures';
import { signedIn } from '../sessions';
import { personBy, resettable } from '../state';

/** The families of Rahim Khan and Amina Rahman, by their uuid. */
const seeded: Record<string, FamilyMember[]> = {
  '8b3e4c30-7b3e-11ee-8c99-0242ac120002': [
    {
      id: 101,
      firstName: 'Ayesha',
      lastName: 'Khan',
      dateOfBirth: '12/04/1988',
      relationship: 'Spouse',
      gender: 'Female',
      height: 5.33,
      weight: 58,
      profilePhoto: picture('ayesha'),
    },
    {
      id: 102,
      firstName: 'Zayan',
      lastName: 'Khan',
      dateOfBirth: '30/09/2014',
      relationship: 'Son',
      gender: 'Male',
      height: 4.5,
      weight: 34,
      profilePhoto: picture('zayan'),
    },
    {
      id: 103,
      firstName: 'Rokeya',
      lastName: 'Begum',
      dateOfBirth: '02/01/1957',
      relationship: 'Other',
      describeRelationship: 'Aunt',
      gender: 'Female',
      height: null,
      weight: null,
      profilePhoto: null,
    },
  ],
  '7a2d3b20-7b3e-11ee-8c99-0242ac120002': [
    {
      id: 104,
      firstName: 'Tania',
      lastName: 'Rahman',
      dateOfBirth: '19/07/1995',
      relationship: 'Other',
      describeRelationship: 'Sister',
      gender: 'Female',
      height: 5.17,
      weight: 52,
      profilePhoto: picture('tania'),
    },
  ],
};

/**
 * The clone is needed because members are changed in place: without it an edit would reach seeded
 * and survive a rebuild of the map.
 */
const families = resettable(() => new Map(Object.entries(structuredClone(seeded))));
/**
 * Equals the highest seeded id, so the first new member gets 105. Raise it when seeding more
 * members.
 */
let lastId = 104;

/**
 * The prefix 'version3_' is dropped for the lookup. An unknown account has an empty family.
 */
const familyOf = (uuid: string) => families.now.get(uuid.replace(/^version3_/, '')) ?? [];
export const memberOf = (uuid: string, id: unknown) => familyOf(uuid).find((member) => member.id === Number(id));

type Body = Record<string, unknown>;
const required = ['firstName', 'dateOfBirth', 'relationship', 'gender'];
/**
 * The fields copied as they come. Height and weight are converted instead, and others in a body,
 * such as an id, are left out.
 */
const fields = [...required, 'lastName', 'describeRelationship'];

/** What the request leaves out stays as it was; a photo comes by itself. */
function changesIn(body: Body): Partial<FamilyMember> {
  // Height and weight may come as text: '5.33' becomes 5.33, while an empty string, 0 or a word
  // becomes null. A field not sent gets no entry, so Object.assign leaves the stored value alone.
  const given = Object.entries(body);
  return Object.fromEntries([
    ...given.filter(([field]) => fields.includes(field)),
    ...given
      .filter(([field]) => ['height', 'weight'].includes(field))
      .map(([field, text]) => [field, Number(text) || null]),
    ...(body.isPhotoRemoved ? [['profilePhoto', null]] : []),
  ]);
}

export const family = new Hono()
  .basePath('/profile-service')
  .use(signedIn)
  .get('/v1/user-profile/:uuid/associates', (c) => c.json(familyOf(c.req.param('uuid'))))
  .get('/v1/user-profile/:uuid/associate/:id', (c) => {
    const member = memberOf(c.req.param('uuid'), c.req.param('id'));
    return member ? c.json(member) : c.json({ message: 'Unknown member.' }, 404);
  })
  .post('/v1/user-profile/:uuid/associate', async (c) => {
    const uuid = c.req.param('uuid');
    const body = await c.req.json<Body>();
    // An empty string counts as missing too.
    if (!required.every((field) => body[field])) return c.json({ message: 'A field is missing.' }, 400);
    const member = { ...changesIn(body), id: ++lastId } as FamilyMember;
    families.now.set(uuid, [...familyOf(uuid), member]);
    return c.json({ userAssociateId: member.id });
  })
  .put('/v1/user-profile/:uuid/associate', async (c) => {
    const body = await c.req.json<Body>();
    const member = memberOf(c.req.param('uuid'), body.id);
    if (!member) return c.json({ message: 'Unknown member.' }, 404);
    // The member is the very object held in the map, so no set is needed.
    Object.assign(member, changesIn(body));
    return c.json({ userAssociateId: member.id });
  })
  .delete('/v1/user-profile/:uuid/associate/:id', (c) => {
    const { uuid, id } = c.req.param();
    // Without this check, removing an unknown id would report success.
    if (!memberOf(uuid, id)) return c.json({ message: 'Unknown member.' }, 404);
    families.now.set(
      uuid,
      familyOf(uuid).filter((member) => member.id !== Number(id)),
    );
    return c.json({ success: true });
  })
  .put('/v2/user-profile/:uuid/upload-photo', async (c, next) => {
    // Passes other content types on to a later handler of the same path, before the body is read
    // here.
    if (!c.req.header('Content-Type')?.startsWith('multipart/')) return next(); // the user's own photo
    const { profileImage, associateId } = await c.req.parseBody();
    const uuid = c.req.param('uuid');
    const owner = associateId ? memberOf(uuid, associateId) : personBy(uuid)?.profile;
    // A text field or an absent one is not a File, so it is refused before arrayBuffer is called
    // on it.
    if (!owner || !(profileImage instanceof File)) return c.json({ message: 'Unknown person or no picture.' }, 400);
    owner.profilePhoto = Buffer.from(await profileImage.arrayBuffer()).toString('base64');
    return c.json({ success: true });
  });
