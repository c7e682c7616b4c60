import type { RecommendationAnswers } from '@/services/requests/products';

type Id = RecommendationAnswers['questionIds'][number];

/** What was chosen on each page, in the order of the choice. */
export type StepAnswers = Record<'lifeStage' | 'needs' | 'healthCoverage' | 'keyword', Id[]>;

export type RecommendationStep = { key: keyof StepAnswers; headerTitle: string };

/** The first three pages ask the server's questions, in its order; the last one offers its keywords. */
export const getProductRecommendationsData = (): RecommendationStep[] => [
  { key: 'lifeStage', headerTitle: 'What stage of life you are in now?' },
  { key: 'needs', headerTitle: 'Which option is best fit for your needs?' },
  { key: 'healthCoverage', headerTitle: 'Select a health coverage from below' },
  { key: 'keyword', headerTitle: 'Please select a keyword you are interested in.' },
];

export const recommendationAnswers = (
  uuid: string | undefined,
  { lifeStage, needs, healthCoverage, keyword }: StepAnswers,
): RecommendationAnswers => ({ uuid, questionIds: [...lifeStage, ...needs, ...healthCoverage], keywordIds: keyword });
