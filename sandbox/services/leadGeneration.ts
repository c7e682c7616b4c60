/*
 * Takes one enquiry per user and calendar day and keeps the latest in memory. The signedIn
 * middleware runs before all routes; a new lead is stored under the uuid of the token, while the
 * routes that read go by the uuid in the path.
 */
import { Hono } from 'hono';
import type { LeadEnquiry } from '@/services/requests/leadGeneration';
import { regions } from '../data/regions';
import { signedIn, uuidOfToken } from '../sessions';
import { personBy, resettable } from '../state';

/** The latest lead, by user uuid. */
const leads = resettable(() => new Map<string, LeadEnquiry & { date: string }>());

/**
 * The number has to be +8801 and nine more digits, 14 characters in all.
 */
const isSound = ({ firstName, location, contactNo }: LeadEnquiry) =>
  !!firstName && regions.includes(location) && /^\+8801\d{9}$/.test(contactNo);

export const leadGeneration = new Hono()
  .basePath('/leadgeneration/v1')
  .use(signedIn)
  .get('/geographic/regions', (c) => c.json({ regions: c.req.query('country') === 'Zerodavoze' ? regions : [] }))
  .get('/show-lead/:uuid', (c) => c.json({ showLead: personBy(c.req.param('uuid')) !== undefined }))
  .post('/generate', async (c) => {
    const uuid = uuidOfToken(c.req.header('Authorization')) ?? '';
    const lead = await c.req.json<LeadEnquiry>();
    if (!isSound(lead)) return c.json({ message: 'Name, region or number is missing.' }, 422);
    const date = new Date().toDateString();
    // The day is compared, not a span of 24 hours: after a lead at 23:59 the next is accepted at
    // 00:01, and replaces it.
    if (leads.now.get(uuid)?.date === date) return c.json({ message: 'A lead was received today.' }, 400);
    leads.now.set(uuid, { ...lead, date });
    return c.json({ success: true });
  })
  .get('/:uuid/lead-info', (c) => c.json({ data: leads.now.get(c.req.param('uuid')) ?? null }));
