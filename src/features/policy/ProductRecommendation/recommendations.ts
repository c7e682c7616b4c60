/*
 * Holds the fixed content of the results screen as three lists, one for each carousel, built on a
 * common entry of id, title and picture. What a press needs is stored in the entry itself: a link
 * for an offer, a route for a service. The order is the order of display, and the first product
 * also gets the best match mark.
 */
import { config } from '@/config';
import type { Product } from '@/services/requests/products';
import type { PictureProps } from '@/ui/photos/Picture';

/**
 * The id serves as the card's key, so it has to be unique within its own list only; offers and
 * services both start at 1.
 */
type Entry = { id: number; title: string; picture: PictureProps['source'] };

/** The best match first. The ids are those of the catalogue. */
export const productList: (Entry & Omit<Product, 'productImage'>)[] = [
  {
    id: 2,
    productCategory: 'Education',
    title: 'Education Plan',
    premium: '3150',
    productDescription: 'Your child studies on, whatever happens to you.',
    picture: require('./pictures/education.svg'),
  },
  {
    id: 5,
    productCategory: 'Health',
    title: 'Hospital Care',
    premium: '950',
    productDescription: 'We settle the hospital’s bill, in Zerodavoze and abroad.',
    picture: require('./pictures/health.svg'),
  },
  {
    id: 3,
    productCategory: 'Pension',
    title: 'Pension Scheme',
    premium: '4000',
    productDescription: 'A monthly income for the years after work.',
    picture: require('./pictures/pension.svg'),
  },
];

/**
 * The flag decides whether the web sheet shows the consultation button: the tax offer has it, the
 * health check-up does not.
 */
export const offerList: (Entry & {
  urlLink: string;
  /** The page offers a consultation. */
  isButtonAvailable: boolean;
})[] = [
  {
    id: 1,
    title: 'Pay less income tax with a policy',
    picture: require('./pictures/tax.svg'),
    urlLink: config.RECOMMENDED_OFFERS.TAX_BENEFIT,
    isButtonAvailable: true,
  },
  {
    id: 2,
    title: 'A free health check-up for your family',
    picture: require('./pictures/checkUp.svg'),
    urlLink: config.RECOMMENDED_OFFERS.HEALTH_CHECK,
    isButtonAvailable: false,
  },
];

/** Features of the app, by their routes. */
export const serviceList: (Entry & { navigation: string; params?: object })[] = [
  {
    id: 1,
    title: 'Know your risk of diabetes',
    picture: require('./pictures/diabetes.svg'),
    navigation: 'DiabetesManagemenSplash',
    params: { prevRoute: 'FinalAIRecommendations' },
  },
  { id: 2, title: 'Check your heart', picture: require('./pictures/heart.svg'), navigation: 'CardiacSlpash' },
  {
    id: 3,
    title: 'Take your medicines in time',
    picture: require('./pictures/medicines.svg'),
    navigation: 'medicineReminderSplash',
  },
];
