import type { RecommendationAnswers } from '../../../services/requests/products';

type Id = RecommendationAnswers['questionIds'][number];

/** What was chosen on each page, in the order of the choice. */
export type StepAnswers = Record<'lifeStage' | 'needs' | 'healthCoverage' | 'keyword', Id[]>;

export type RecommendationStep = {
  key: keyof StepAnswers;
  headerTitle: string;
  look: 'radio' | 'checkbox' | 'chip';
  /** How many must be chosen at least, and what is said otherwise. */
  least: number;
  tooFew: string;
  button: string;
};

const oneOf = { look: 'radio', least: 1, tooFew: 'Please select an option', button: 'Next' } as const;

/** The first three pages ask the server's questions, in its order; the last one offers its keywords. */
export const getProductRecommendationsData = (): RecommendationStep[] => [
  { ...oneOf, key: 'lifeStage', headerTitle: 'What stage of life you are in now?' },
  {
    key: 'needs',
    headerTitle: 'Which option is best fit for your needs?',
    look: 'checkbox',
    least: 1,
    tooFew: 'Please select at least 1 option.',
    button: 'Next',
  },
  { ...oneOf, key: 'healthCoverage', headerTitle: 'Select a health coverage from below' },
  {
    key: 'keyword',
    headerTitle: 'Please select a keyword you are interested in.',
    look: 'chip',
    least: 3,
    tooFew: 'Please select at least 3 keywords',
    button: "Let's start the analysis",
  },
];

export const recommendationAnswers = (
  uuid: string | undefined,
  { lifeStage, needs, healthCoverage, keyword }: StepAnswers,
): RecommendationAnswers => ({ uuid, questionIds: [...lifeStage, ...needs, ...healthCoverage], keywordIds: keyword });
