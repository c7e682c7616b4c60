/*
 * Asks users to rate a feature and keeps their feedback. A client gets the main question with a
 * flag saying whether to show it, then the follow-up questions by rating, and sends the result to
 * be saved. Saving is what turns the flag off, for that user and feature only.
 */
import { Hono } from 'hono';
import type { TnpsFeedback, TnpsFeedbackPile, TnpsRatingBand } from '@/services/requests/ratings';
import { signedIn } from '../sessions';
import { resettable } from '../state';

/** By user and feature: nobody is asked twice. */
const given = resettable(() => new Map<string, TnpsFeedback>());

/**
 * The keys are also the list of features accepted when feedback is saved.
 */
const features: Record<string, [en: string, bn: string]> = {
  BASIC_INFO: ['How satisfied are you with the overview of your policy?', 'আপনার পলিসির সারসংক্ষেপ নিয়ে আপনি কতটা সন্তুষ্ট?'],
  PAYMENT_INFO: ['How satisfied are you with the payment information?', 'পেমেন্টের তথ্য নিয়ে আপনি কতটা সন্তুষ্ট?'],
  PREMIUM_CERTIFICATE: [
    'How satisfied are you with the premium certificate?',
    'প্রিমিয়াম সার্টিফিকেট নিয়ে আপনি কতটা সন্তুষ্ট?',
  ],
};
const piles: TnpsFeedbackPile[] = [
  { id: 1, pileName: 'Ease of use', pileNameBn: 'ব্যবহারের সহজতা' },
  { id: 2, pileName: 'Functionality', pileNameBn: 'কার্যকারিতা' },
  { id: 3, pileName: 'Design', pileNameBn: 'ডিজাইন' },
  { id: 4, pileName: 'App performance', pileNameBn: 'অ্যাপের গতি' },
  { id: 5, pileName: 'Other', pileNameBn: 'অন্যান্য' },
];
const band = (ratingStart: number, ratingEnd: number, question: string, questionBn: string): TnpsRatingBand => ({
  ratingStart,
  ratingEnd,
  question,
  questionBn,
  feedbackPile: piles,
});
/**
 * The bands cover the ratings 1 to 5 without gap or overlap, the same range that save-feedback
 * accepts. They share one list of piles.
 */
const bands = [
  band(1, 2, 'What did not meet your expectations?', 'কী আপনার প্রত্যাশা পূরণ করেনি?'),
  band(3, 4, 'What can we improve?', 'আমরা কী উন্নত করতে পারি?'),
  band(5, 5, 'What did you like the most?', 'আপনার সবচেয়ে ভালো কী লেগেছে?'),
];

export const ratingService = new Hono()
  .basePath('/data-migration/v1/rating')
  .use(signedIn)
  .get('/get-primary-question', (c) => {
    const { uuid, feature = '' } = c.req.query();
    const [primaryQuestion, primaryQuestionBn] = features[feature] ?? [];
    if (!primaryQuestion) return c.json({ success: false });
    // The key must be built exactly as in save-feedback: user "u1" and BASIC_INFO give "u1
    // BASIC_INFO".
    const showTnps = !given.now.has(`${uuid} ${feature}`);
    return c.json({ success: true, data: { showTnps, primaryQuestion, primaryQuestionBn } });
  })
  .get('/get-tnps-details', (c) => c.json({ success: true, data: bands }))
  .post('/save-feedback', async (c) => {
    const feedback = await c.req.json<TnpsFeedback>();
    const { uuid, feature, rating, feedbackDescription } = feedback;
    // Negating the range also refuses a missing rating, which `rating < 1 || rating > 5` would let
    // through. A description of 500 characters passes, one of 501 does not.
    if (!features[feature] || !(rating >= 1 && rating <= 5) || feedbackDescription.length > 500)
      return c.json({ message: 'The feedback is not valid.' }, 400);
    given.now.set(`${uuid} ${feature}`, feedback);
    return c.json({ success: true });
  });
