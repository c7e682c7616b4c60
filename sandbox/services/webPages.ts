import { serveStatic } from '@hono/node-server/serve-static';
import { type Context, Hono } from 'hono';
import { pdf } from '../data/pdf';
import { offerPaper } from './offers';

/** The pages of the insurer and of its partners that open inside the app: enough to see them there. */
const sites: Record<string, { name: string; colour: string; offers: string[]; isPartner?: true }> = {
  orvanta: { name: 'Orvanta', colour: '#0090da', offers: ['Pay your premium', 'Claims', 'Solutions for your family'] },
  arogga: {
    name: 'Arogga',
    colour: '#0e7673',
    offers: ['Vitamins', 'Baby care', 'Blood pressure monitors'],
    isPartner: true,
  },
  medeasy: {
    name: 'MedEasy',
    colour: '#0bb1a5',
    offers: ['Order medicines', 'Upload a prescription', 'Offers of the week'],
    isPartner: true,
  },
  lifeplus: {
    name: 'LifePlus',
    colour: '#c8385a',
    offers: ['Book a specialist', 'Diagnostics at home', 'Hospitals'],
    isPartner: true,
  },
  forms: { name: 'Forms', colour: '#00897b', offers: ['Your name', 'Your question', 'Send'] },
  citations: { name: 'Sources', colour: '#5f259f', offers: ['World Health Organization', 'Further reading'] },
};

/** What the app hides, because it has its own way home. */
const partnerParts = '<div class="jss2">Menu</div><div id="mawc">Home</div><div id="home-card">About this app</div>';

const page = ({ name, colour, offers, isPartner }: (typeof sites)[string]) => `<!doctype html>
<html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width"><title>${name}</title>
<style>
  body { margin: 0; padding-top: 56px; font: 16px/1.5 system-ui, sans-serif; color: #333 }
  .global-header { position: fixed; top: 0; width: 100%; padding: 16px; color: #fff; background: ${colour} }
  .subnav-node, .jss2, #mawc, #home-card { padding: 8px 16px; background: #f2f2f2 }
  main { padding: 16px }
  h1 { color: ${colour} }
  li { margin: 12px 0; padding: 16px; border: 1px solid #d9d9d6; border-radius: 8px; list-style: none }
  ul { padding: 0 }
</style>
${isPartner ? partnerParts : ''}<div class="global-header">${name}</div><div class="subnav-node">Home · Contact</div>
<main><h1>${name}</h1><p>This page stands in for the real site.</p>
<ul>${offers.map((offer) => `<li>${offer}</li>`).join('')}</ul>
<p><a href="https://play.google.com/store/apps/details?id=example">Get the app</a></p></main></html>`;

const claimForms: Record<string, string> = {
  'death-bangla.pdf': 'Individual Life Death Claim (Bangla)',
  'death-english.pdf': 'Individual Life Death Claim',
  'sickness-bangla.pdf': 'Accident and Sickness Claim (Bangla)',
  'sickness-english.pdf': 'Accident and Sickness Claim',
};
const blanks = ['Policy number', 'Name of the insured', 'Date of the event', 'Signature'];

const paper = (c: Context, ...content: Parameters<typeof pdf>) =>
  c.body(Buffer.from(pdf(...content), 'base64'), 200, { 'Content-Type': 'application/pdf' });

const site = '/:site{orvanta|arogga|medeasy|lifeplus|forms|citations}';

export const webPages = new Hono()
  .get('/pictures/*', serveStatic({ root: 'sandbox/data' }))
  .get('/claim-forms/:form', (c) => {
    const title = claimForms[c.req.param('form')];
    if (!title) return c.notFound();
    return paper(
      c,
      title,
      blanks.map((blank) => [blank, '.'.repeat(60)]),
    );
  })
  .get('/offers/:offer', (c) => {
    const offer = offerPaper(c.req.param('offer').replace('.pdf', ''));
    return offer ? paper(c, offer.title, offer.rows) : c.notFound();
  })
  .on('GET', [site, `${site}/*`], (c) => {
    const known = sites[c.req.param('site')];
    return known ? c.html(page(known)) : c.notFound();
  });
