/*
 * Serves a fixed catalogue of member offers: the categories, the vendors of one category and the
 * deals of one vendor. The arrays are built once, when the module loads, and are linked by number:
 * a deal names its vendor, and a vendor's id carries its category. Deals have to be built before
 * vendors, because a vendor's entry counts its deals. Requests only read the arrays, and
 * offerPaper looks up the same deals by id to word a document.
 */
import { type Context, Hono } from 'hono';
import type { Offer, OfferCategory, OfferVendor } from '@/services/requests/homeDashboard';
import { picture } from '../data/pictures';

type Vendor = OfferVendor & { categoryId: number };
type Deal = Omit<Offer, 'urlLink'> & { vendorId: number };

const categories: OfferCategory[] = [
  { id: 1, title: 'Health', description: 'Up to 30% off', imageFile: picture('categoryHealth') },
  { id: 2, title: 'Restaurants', description: 'Up to 15% off', imageFile: picture('categoryFood') },
  { id: 3, title: 'Travel', description: 'Up to 20% off', imageFile: picture('categoryTravel') },
  { id: 4, title: 'Education', description: 'Up to 10% off', imageFile: picture('categoryBooks') },
];

/**
 * The year is read once at load: a process started in 2030 gives deals that end on 30 June 2031.
 * offerPaper repeats the day as fixed text, so the two must change together.
 */
const validity = `${new Date().getFullYear() + 1}-06-30T00:00:00+06:00`;

/**
 * Ids follow the position in the list, from 501 for the first row to 508 for the last. A row
 * inserted in the middle shifts the ids after it, and with them the links to the documents, so new
 * rows belong at the end.
 */
const deals: Deal[] = (
  [
    [11, 'Health check-up for two', '30% off', 'offerCheckup'],
    [11, 'Blood tests on weekdays', '15% off', 'offerBlood'],
    [12, 'Cleaning and polishing', '25% off', 'offerTeeth'],
    [21, 'Lunch for the family, Sunday to Thursday', '15% off', 'offerLunch'],
    [22, 'A free piece of cake with every pot of tea', 'Free cake', 'offerCake'],
    [31, 'Two nights by the sea, breakfast included', '20% off', 'offerHotel'],
    [32, 'Three days in the mangrove forest', '10% off', 'offerCruise'],
    [41, 'School books for all classes', '10% off', 'offerBooks'],
  ] as const
).map(([vendorId, title, description, drawing], index) => ({
  id: 501 + index,
  vendorId,
  title,
  description,
  validity,
  imageFile: picture(drawing),
}));

/**
 * The tens digit of a vendor id is its category: 22 gives Math.floor(2.2) = 2, Restaurants. Vendor
 * 13 has no row in deals, so its totalOffers is 0.
 */
const vendors: Vendor[] = (
  [
    [11, 'Shapla City Hospital', 'Check-ups, scans and specialists in Dhaka and Chattogram.', 'vendorHospital'],
    [12, 'Bright Smile Dental', 'Dentists for the whole family, also in the evening.', 'vendorDental'],
    [13, 'Clear View Opticians', 'New offers are on their way.', 'vendorGlasses'],
    [21, 'Padma Fish Kitchen', 'River fish and rice, as your grandmother cooked it.', 'vendorFish'],
    [22, 'Two Leaves Tea Room', 'Tea from Sylhet, cakes from our own oven.', 'vendorTea'],
    [31, 'Long Beach Resort', 'A hundred steps from the sea in Cox’s Bazar.', 'vendorBeach'],
    [32, 'Forest River Cruises', 'Small ships, good guides, three meals a day.', 'vendorBoat'],
    [41, 'Akshar Book House', 'School books, novels and everything to write with.', 'vendorBooks'],
  ] as const
).map(([id, title, description, drawing]) => ({
  id,
  categoryId: Math.floor(id / 10),
  title,
  description,
  totalOffers: deals.filter(({ vendorId }) => vendorId === id).length,
  imageFile: picture(drawing),
}));

/** What an offer's document says. */
export function offerPaper(id: string | undefined) {
  const deal = deals.find((known) => String(known.id) === id);
  if (!deal) return undefined;
  const vendor = vendors.find((known) => known.id === deal.vendorId);
  return {
    title: deal.title,
    rows: [
      ['Offered by', vendor?.title ?? ''],
      ['You save', deal.description],
      ['For', 'Members of Vitalis and their families'],
      ['Until', '30 June, on showing your membership'],
    ] as [string, string][],
  };
}

const unknown = (c: Context) => c.json({ message: 'Unknown category or vendor.' }, 404);

/**
 * The fixed path /categories must stay ahead of /:vendor, which would otherwise take the word as a
 * vendor id and answer 404.
 */
export const myOffers = new Hono()
  .get('/categories', (c) => c.json({ data: categories }))
  .get('/vendors/:category', (c) => {
    // Text that is not a number becomes NaN, which equals no id, so it ends in the same 404 as an
    // unknown category.
    const id = Number(c.req.param('category'));
    if (!categories.some((category) => category.id === id)) return unknown(c);
    return c.json({ data: vendors.filter(({ categoryId }) => categoryId === id) });
  })
  .get('/:vendor', (c) => {
    const id = Number(c.req.param('vendor'));
    if (!vendors.some((vendor) => vendor.id === id)) return unknown(c);
    // The link is built on the origin of the request, so it leads back to the host the client
    // called.
    const { origin } = new URL(c.req.url);
    const offers = deals.filter(({ vendorId }) => vendorId === id);
    return c.json({ data: offers.map((deal) => ({ ...deal, urlLink: `${origin}/offers/${deal.id}.pdf` })) });
  });
