/*
 * Answers the health mart's requests from fixed lists: the partner shops, their medicines and a
 * banner. The banner route is registered before the signedIn middleware and so skips it, while the
 * routes after it pass through it first. Nothing is stored here; the visit log just checks what it
 * is given.
 */
import { Hono } from 'hono';
import type { HealthMartVendor, VendorVisitLog } from '@/services/requests/healthMart';
import { medicines } from '../data/medicines';
import { picture } from '../data/pictures';
import { signedIn } from '../sessions';
import { personBy } from '../state';

/** Each with the category that it sells, and what it says in English and in Bangla. */
const partners = [
  {
    id: 1,
    category: 'medicine',
    name: 'MedEasy',
    en: 'Medicines at your door, 10% cheaper for members.',
    bd: 'ঘরে বসেই ওষুধ, সদস্যদের জন্য ১০% ছাড়ে।',
  },
  {
    id: 2,
    category: 'health_product',
    name: 'Arogga',
    en: 'Vitamins, baby care and devices to keep an eye on your health.',
    bd: 'ভিটামিন, শিশুর যত্ন এবং স্বাস্থ্যের খেয়াল রাখার যন্ত্র।',
  },
  {
    id: 3,
    category: 'diagnostics',
    name: 'LifePlus',
    en: 'Blood tests at home, results on the same day.',
    bd: 'বাড়িতেই রক্ত পরীক্ষা, ফলাফল একই দিনে।',
  },
] as const;

export const healthMart = new Hono()
  .basePath('/health-mart/v1')
  .get('/banner-config/get', (c) => c.json({ data: { source: picture('loginBanner') } })) // before a login
  .use(signedIn)
  .get('/vendors/get', (c) => {
    const { category, 'language-code': language } = c.req.query();
    // No category means all partners. The logo's name is put together from the partner's, so
    // LifePlus needs a picture called partnerLifePlus. The link keeps the origin of the request
    // and replaces its path and query.
    const data: HealthMartVendor[] = partners
      .filter((partner) => !category || partner.category === category)
      .map(({ id, name, ...about }) => ({
        id,
        vendorTitle: name,
        description: language === 'bd' ? about.bd : about.en,
        vendorLogo: picture(`partner${name}`),
        url: new URL(`/${name.toLowerCase()}`, c.req.url).href,
      }));
    return c.json({ success: true, data });
  })
  .post('/vendors/page-visited-log', async (c) => {
    const { uuid, vendorId } = await c.req.json<Partial<VendorVisitLog>>();
    // An unknown user or a missing vendor still gets status 200, with success false.
    return c.json({ success: !!personBy(uuid) && !!vendorId });
  })
  .get('/medeasy/products/by-category', (c) => {
    const { category, from, to } = c.req.query();
    const found = medicines.filter((medicine) => !category || medicine.category === category);
    // The start counts from zero and the end is exclusive: from 10 and to 20 give the items 10 to
    // 19.
    return c.json({ success: true, data: found.slice(Number(from), Number(to)) });
  })
  .get('/medeasy/search-medicines', (c) => {
    // An empty or missing search text matches all medicines, because every string includes the
    // empty one.
    const text = (c.req.query('searchItem') ?? '').trim().toLowerCase();
    const data = medicines.filter((medicine) =>
      `${medicine.medicine_name} ${medicine.generic_name}`.toLowerCase().includes(text),
    );
    return c.json({ success: true, data });
  });
