/*
 * Serves the product catalogue, its brochures as PDF and the questions for a recommendation. Three
 * small apps are joined at the end: the brochures are mounted ahead of the signedIn check and open
 * without a session, while the other two sit behind it. detailsOf turns a catalogue entry into
 * HTML fragments and links, and its brochure links lead to the route in `papers`.
 */
import { type Context, Hono } from 'hono';
import type { ProductDetailData, RecommendationAnswers } from '@/services/requests/products';
import { pdf } from '../data/pdf';
import { picture } from '../data/pictures';
import { keywords, type Offer, products, questions, riders } from '../data/products';
import { signedIn, uuidOfToken } from '../sessions';
import { personBy } from '../state';

/**
 * A Set keeps the order of first appearance. Category ids are positions in this list plus 1, so
 * reordering the products can change what an id means to clients.
 */
const categories = [...new Set(products.map(({ productCategory }) => productCategory))];
/**
 * Returns undefined when productId is missing or unknown. Products are searched before riders, so
 * a product would win if both had the same id.
 */
const offerOf = (c: Context) => [...products, ...riders].find(({ id }) => String(id) === c.req.query('productId'));

/**
 * Texts go in as they are, so markup inside them survives, which the bold titles of the key
 * benefits rely on.
 */
const listed = (texts: string[]) => `<ul>${texts.map((text) => `<li>${text}</li>`).join('')}</ul>`;

const terms = `<table><tr><th>Term</th><th>Age at entry</th></tr>
  <tr><td>10 years</td><td>18&ndash;55</td></tr><tr><td>&ge; 15 years</td><td>18&ndash;50</td></tr></table>`;

/**
 * Benefits and conditions are taken out first, so that the spread does not send them in raw form.
 * `at` is the URL of the request: a path with a leading slash replaces its path and query and
 * keeps the host. Riders get no benefitLink, and the undefined value drops out of the JSON.
 */
function detailsOf({ benefits, conditions, ...product }: Offer, at: string): Partial<ProductDetailData> {
  const paper = (name: string) => new URL(`/brochures/${product.id}/${name}.pdf`, at).href;
  return {
    ...product,
    quoteLink: new URL(`/orvanta/quote/${product.id}`, at).href,
    keyBenefits: `<h3>Key Benefits</h3>${listed(benefits.map(([, title, text]) => `<b>${title}:</b> ${text}`))}
      <p>বিস্তারিত জানতে আমাদের ফাইন্যান্সিয়াল অ্যাসোসিয়েটের সাথে কথা বলুন।</p>`,
    allBenefits: benefits.map(([icon, title, text]) => ({
      image: picture(icon),
      content: `<p><strong>${title}</strong><br>${text}</p>`,
    })),
    prerequisites: `<h3>Who can have it</h3>${listed(conditions)}${terms}`,
    brochureLink: paper('brochure'),
    benefitLink: product.productCategory === 'Rider' ? undefined : paper('benefits'),
  };
}

/**
 * The name is not looked at, so the brochure and the benefits link of a product open the same
 * document.
 */
const papers = new Hono().get('/brochures/:id/:name', (c) => {
  const offer = [...products, ...riders].find(({ id }) => String(id) === c.req.param('id'));
  if (!offer) return c.notFound();
  const file = pdf(offer.title, [
    ['Category', offer.productCategory],
    ['Premium a month', `BDT ${offer.premium}`],
    ...offer.benefits.map(([, title, text]): [string, string] => [title, text.replace('৳', 'BDT ')]),
  ]);
  // pdf returns base64 text, which has to be decoded to bytes before it is sent.
  return c.body(Buffer.from(file, 'base64'), 200, { 'Content-Type': 'application/pdf' });
});

const repository = new Hono()
  .get('/get-product-category', (c) => c.json({ data: categories.map((name, index) => ({ id: index + 1, name })) }))
  .get('/get-product', (c) => {
    const wanted = c.req.query('categoryId');
    // Id 1 is entry 0. An id beyond the list gives undefined, which matches no category, so the
    // answer is an empty list; without an id the whole catalogue is returned.
    const name = categories[Number(wanted) - 1];
    return c.json({ data: wanted ? products.filter(({ productCategory }) => productCategory === name) : products });
  })
  .get('/get-product-detail', (c) => {
    const offer = offerOf(c);
    return offer ? c.json({ data: detailsOf(offer, c.req.url) }) : c.json({ message: 'Unknown product.' }, 404);
  })
  .get('/get-product-riders', (c) => c.json({ data: riders.includes(offerOf(c) as Offer) ? [] : riders }))
  .get('/get-product-suggestion', (c) =>
    c.json({ data: products.filter((other) => other !== offerOf(c)).slice(0, 4) }),
  );

/** Whether there are at least `least` ids, and all are among the options. */
const known = <Id>(ids: Id[] | undefined, options: { id: Id }[], least: number) =>
  !!ids && ids.length >= least && ids.every((id) => options.some((option) => option.id === id));

const recommendation = new Hono()
  .get('/check-recommendation-process', (c) => {
    const person = personBy(uuidOfToken(c.req.header('Authorization')));
    return c.json({ aiBasedProcess: !person?.hasRecommendationQuestionnaire });
  })
  .get('/get-product-questions', (c) => c.json({ data: questions }))
  .get('/get-product-keywords', (c) => c.json({ data: keywords }))
  .post('/save-answers', async (c) => {
    const { uuid, questionIds, keywordIds } = await c.req.json<Partial<RecommendationAnswers>>();
    // The options of all questions form one pool, so an id is checked for existence, not for the
    // question it answers. Nothing is stored: the reply is just true or false, with status 200 in
    // both cases.
    const options = questions.flatMap(({ answer }) => answer);
    return c.json({ status: !!uuid && known(questionIds, options, 3) && known(keywordIds, keywords, 3) });
  });

export const productService = new Hono()
  .route('/', papers)
  .use('/policy-service/api/v1/*', signedIn)
  .route('/policy-service/api/v1/product-repository/app', repository)
  .route('/policy-service/api/v1/product-recommendation/app', recommendation);
