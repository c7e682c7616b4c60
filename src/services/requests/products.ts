/*
 * Fetches the product catalogue and runs the requests of the product recommendation. Ids pass
 * through the readers unconverted, because they are handed back later: a category's id selects its
 * products, and a product's id selects its details, riders and suggestions. The recommendation has
 * its own requests for questions and keywords, and one that saves the chosen ids. List readers
 * quietly drop unusable entries, whereas missing product details make the request fail.
 */
import { call } from './call';
import { flag, list, optional, positions, type Read, record, required, text, textOrNumber } from './readers';

type Id = string | number;
/**
 * Rejects null and "", but accepts 0. The text "07" stays text and does not become 7.
 */
const id = required(textOrNumber);

const category = record({ id, name: required(text) });
export type ProductCategory = Read<typeof category>;

const productFields = {
  /** A PNG image as bare base64. */
  productImage: text,
  productCategory: text,
  title: text,
  /** Taka a month. */
  premium: textOrNumber,
  productDescription: text,
};
/**
 * At least one of these must be filled for a product to count. `{ id: 5, title: '', premium: 900
 * }` is left out of a list, since a price alone shows nothing.
 */
const productContent = ['title', 'productImage', 'productDescription'] as const;
/**
 * The id is not required here: a product with a title but no id stays in the list, so its `id` may
 * be undefined.
 */
const product = record({ id: textOrNumber, ...productFields }, productContent);
/** Riders and suggestions too. */
export type Product = Read<typeof product>;
const products = record({ data: list(product) });

const productDetails = record(
  {
    ...productFields,
    quoteLink: text,
    /** HTML, like `content` and `prerequisites`. */
    keyBenefits: text,
    allBenefits: list(record({ image: text, content: text }, ['image', 'content'])),
    prerequisites: text,
    brochureLink: text,
    benefitLink: text,
  },
  productContent,
);
export type ProductDetailData = Read<typeof productDetails>;

/**
 * Answers without an id or a wording are dropped. A question that is null reads as `{ answer: []
 * }`, which keeps the later questions at their steps.
 */
const question = record({ answer: list(record({ id, answer: required(text) })) });
export type RecommendationQuestion = Read<typeof question>;

const keyword = record({ id, keyword: required(text) });
export type RecommendationKeyword = Read<typeof keyword>;

export type RecommendationAnswers = { uuid?: string; questionIds: Id[]; keywordIds: Id[] };

/** All products for the category "". The recommendations' loader distinguishes an empty list from a missing one. */
export const getProducts = (categoryId: Id = '') =>
  call('GET', 'productRepository', 'getProducts', {
    query: { categoryId },
    read: record({ data: optional(list(product)) }),
  });

export const getProductCategory = () =>
  call('GET', 'productRepository', 'getProductCategory', { read: record({ data: list(category) }) });

/**
 * `required` also applies the content rule of `productDetails`: data with nothing but a
 * `quoteLink` fails like no data at all.
 */
export const getProductDetails = (productId: Id) =>
  call('GET', 'productRepository', 'getProductDetails', {
    query: { productId },
    read: record({ data: required(productDetails) }),
  });

/**
 * A missing list becomes empty here, unlike in `getProducts`, where `data` stays undefined.
 */
export const getProductRiders = (productId: Id) =>
  call('GET', 'productRepository', 'getProductRiders', { query: { productId }, read: products });

export const getProductSuggestion = (productId: Id) =>
  call('GET', 'productRepository', 'getProductSuggestion', { query: { productId }, read: products });

/** One question for each step, in the steps' order. */
export const getProductQuestions = () =>
  call('GET', 'productRecommendation', 'getProductQuestions', { read: record({ data: positions(question) }) });

export const getProductKeywords = () =>
  call('GET', 'productRecommendation', 'getProductKeywords', { read: record({ data: list(keyword) }) });

/**
 * A missing `status` reads as false, so an empty answer is never taken for a success.
 */
export const saveRuleBasedAnswers = (body: Partial<RecommendationAnswers> = {}) =>
  call('POST', 'productRecommendation', 'saveRuleBasedAnswers', { body, read: record({ status: flag }) });

export const checkRecommendationProcess = () =>
  call('GET', 'productRecommendation', 'checkRecommendationProcess', { read: record({ aiBasedProcess: flag }) });
