import type { useLocalization } from '@/state/LocalizationProvider';

type Translate = ReturnType<typeof useLocalization>['translate'];

/** The disclaimer shared by the BMI and calorie calculators. */
export const disclaimerData = (translate: Translate) =>
  ([1, 2, 3, 4, 5] as const).map((number) => ({ content: translate('bmicalculator', `disclaimer_${number}`) }));
