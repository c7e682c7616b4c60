/*
 * Handles the discount card of policy holders: the hospitals they have been to, the discounts
 * given and the card as a PDF. Routes about one user go through holder, which gives a profile only
 * if the uuid asked for is the token's own. Visits and claims are kept in memory, and a claim has
 * to pass the checks in refusalOf, which reads both, before it is added.
 */
import { type Context, Hono } from 'hono';
import type { UserProfile } from '@/base/profile';
import type { AvailedDiscountRequest } from '@/services/requests/lifeCard';
import { hospitals } from '../data/hospitals';
import { line, page } from '../data/pdf';
import { signedIn, uuidOfToken } from '../sessions';
import { personBy, resettable } from '../state';

/** The hospitals that each user has been to, and the discounts that were given. */
const visits = resettable(() => new Map([['8b3e4c30-7b3e-11ee-8c99-0242ac120002', new Set([213])]]));
/**
 * One list for all users, so an invoice that one has claimed is refused for the others too.
 */
const claims = resettable((): AvailedDiscountRequest[] => []);

/**
 * For a user without visits the set is new and not yet in the map, so whoever adds to it has to
 * store it.
 */
const visitsOf = (uuid: string) => visits.now.get(uuid) ?? new Set<number>();

/** Nobody sees or changes the visits of others. */
function holder(c: Context, uuid: string | undefined) {
  // The uuid of someone else gives undefined, just as an unknown one does, and the routes answer
  // both alike.
  const own = uuidOfToken(c.req.header('Authorization')) === uuid;
  return own ? personBy(uuid)?.profile : undefined;
}

/**
 * A filter that is missing, empty or All lets each value pass.
 */
const isFor = (wanted: string | undefined, value: string) => !wanted || wanted === 'All' || wanted === value;

/**
 * Returns the first reason against the claim, or undefined if there is none. The order decides the
 * message: an unknown hospital is reported before a missing visit, and that before the card and
 * the invoice.
 */
function refusalOf(claim: AvailedDiscountRequest, { uuid, policyNumber }: { uuid: string; policyNumber?: unknown }) {
  const { hospitalId, hospitalName, invoiceNumber, customerName } = claim;
  const hospital = hospitals.find(({ id }) => id === hospitalId);
  if (!hospital || hospital.hospitalName !== hospitalName) return 'Unknown hospital.';
  if (!visitsOf(uuid).has(Number(hospitalId))) return 'No visit to this hospital is known.';
  if (!policyNumber || claim.policyNumber !== policyNumber || !customerName) return 'Unknown card.';
  // At least one character, and no spaces: INV/07-12 passes, INV 7 does not.
  if (!/^[\w./#&-]+$/.test(invoiceNumber)) return 'Invalid invoice number.';
  // Hospital and invoice number count together, so the same number from another hospital is
  // accepted.
  const isKnown = claims.now.some((known) => known.hospitalId === hospitalId && known.invoiceNumber === invoiceNumber);
  return isKnown ? 'A discount was given for this invoice.' : undefined;
}

export const lifeCard = new Hono()
  .basePath('/life-card/v1')
  .use(signedIn)
  .get('/visited-hospitals/:uuid', (c) => {
    const profile = holder(c, c.req.param('uuid'));
    if (!profile) return c.json({ message: 'Unknown user.' }, 404);
    const { country, region } = c.req.query();
    const known = visitsOf(profile.uuid);
    return c.json(
      hospitals
        .filter((hospital) => isFor(country, hospital.country) && isFor(region, hospital.region))
        .map((hospital) => ({ ...hospital, isPastVisited: known.has(Number(hospital.id)) })),
    );
  })
  .get('/regions', (c) => {
    const found = hospitals.filter(({ country }) => country === c.req.query('country'));
    return c.json({ regions: [...new Set(found.map(({ region }) => region))] });
  })
  .post('/visited-hospital', async (c) => {
    const { hospitalId, userId } = await c.req.json();
    const profile = holder(c, userId);
    if (!profile?.policyNumber || !hospitals.some(({ id }) => id === hospitalId))
      return c.json({ message: 'Unknown card or hospital.' }, 400);
    visits.now.set(userId, visitsOf(userId).add(hospitalId));
    return c.json({ success: true });
  })
  .post('/:uuid/availed-discount', async (c) => {
    const profile = holder(c, c.req.param('uuid'));
    const claim = await c.req.json<AvailedDiscountRequest>();
    const refusal = profile ? refusalOf(claim, profile) : 'Unknown user.';
    if (refusal) return c.json({ message: refusal }, 400);
    // push returns the new length, which serves as the id: the first claim gets 1. If claims were
    // ever removed, ids would repeat.
    return c.json({ id: claims.now.push(claim) });
  })
  .get('/life-card-download/:uuid', (c) => {
    const profile = holder(c, c.req.param('uuid'));
    // Sent with HTTP status 200, so the client has to look at the status field.
    if (!profile?.policyNumber) return c.json({ status: false, data: 'There is no life card without a policy.' });
    // cardPdf is a const declared further down, which works because this runs on a request, after
    // the module has loaded.
    return c.json({ status: true, data: cardPdf(profile) });
  });

/**
 * PDF operators: move to x 24, draw a line to 396 and stroke it, which leaves 24 on both sides of
 * the 420 wide card. PDF counts y from the bottom edge, so 210 lies near the top of a height of
 * 260.
 */
const rule = (y: number) => `24 ${y} m 396 ${y} l S`;

/** The card as it is printed. */
const cardPdf = ({ firstName, lastName, policyNumber }: UserProfile) =>
  page(
    [
      '0.839 0.71 0.447 rg 0 0 420 260 re f 0.2 g 0.2 G 0.8 w',
      line('F2', 20, 24, 222, 'Orvanta'),
      line('F2', 16, 322, 222, 'Life Card'),
      ...[210, 207, 127, 124, 92].map(rule),
      line('F1', 12, 24, 180, 'Policy Owner'),
      line('F2', 14, 130, 180, `${firstName ?? ''} ${lastName ?? ''}`),
      line('F1', 12, 24, 150, 'Policy'),
      line('F2', 14, 130, 150, policyNumber ?? ''),
      line('F2', 12, 246, 104, 'Outpatient Discount Card'),
      line('F2', 9, 172, 74, 'Terms & Conditions'),
      line('F1', 8, 62, 58, 'For outpatients only. The kind and percentage of a discount follow the agreement'),
      line('F1', 8, 96, 46, 'between Orvanta and the hospital, and may change at any time.'),
    ],
    420,
    260,
  );
