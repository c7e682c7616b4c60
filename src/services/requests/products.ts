import { call } from './call';

type Id = string | number;

export type ProductCategory = { id: Id; name: string };
/** Riders and suggestions too. */
export type Product = {
  id: Id;
  /** A PNG picture as bare base64. */
  productImage: string;
  productCategory: string;
  title: string;
  /** Taka a month. */
  premium: number | string;
  productDescription: string;
};
export type ProductDetailData = Product & {
  quoteLink?: string;
  /** HTML, as `content` and `prerequisites`. */
  keyBenefits?: string;
  allBenefits?: { image: string; content: string }[];
  prerequisites?: string;
  brochureLink?: string;
  benefitLink?: string;
};
export type RecommendationQuestion = { answer: { id: Id; answer: string }[] };
export type RecommendationKeyword = { id: Id; keyword: string };
export type RecommendationAnswers = { uuid?: string; questionIds: Id[]; keywordIds: Id[] };
type Answer<Data> = { data?: Data };

/** All products for the category "". */
export const getProducts = (categoryId: Id = '') =>
  call<Answer<Product[]>>('GET', 'productRepository', 'getProducts', { query: { categoryId } });

export const getProductCategory = () =>
  call<Answer<ProductCategory[]>>('GET', 'productRepository', 'getProductCategory');

export const getProductDetails = (productId: Id) =>
  call<Answer<ProductDetailData>>('GET', 'productRepository', 'getProductDetails', { query: { productId } });

export const getProductRiders = (productId: Id) =>
  call<Answer<Product[]>>('GET', 'productRepository', 'getProductRiders', { query: { productId } });

export const getProductSuggestion = (productId: Id) =>
  call<Answer<Product[]>>('GET', 'productRepository', 'getProductSuggestion', { query: { productId } });

export const getProductQuestions = () =>
  call<Answer<RecommendationQuestion[]>>('GET', 'productRecommendation', 'getProductQuestions');

export const getProductKeywords = () =>
  call<Answer<RecommendationKeyword[]>>('GET', 'productRecommendation', 'getProductKeywords');

export const saveRuleBasedAnswers = (body: Partial<RecommendationAnswers> = {}) =>
  call<{ status: boolean }>('POST', 'productRecommendation', 'saveRuleBasedAnswers', { body });

export const checkRecommendationProcess = () =>
  call<{ aiBasedProcess?: boolean }>('GET', 'productRecommendation', 'checkRecommendationProcess');
