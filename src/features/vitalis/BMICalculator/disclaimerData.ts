import type { useLocalization } from '@/state/LocalizationProvider';

type Translate = ReturnType<typeof useLocalization>['translate'];

/** What both calculators say about their use. */
export const disclaimerData = (translate: Translate) =>
  ([1, 2, 3, 4, 5] as const).map((number) => ({ content: translate('bmicalculator', `disclaimer_${number}`) }));
