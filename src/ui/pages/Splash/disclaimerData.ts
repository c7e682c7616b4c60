import type { useLocalization } from '@/state/LocalizationProvider';

type Translate = ReturnType<typeof useLocalization>['translate'];

/** The health disclaimer, of which the consent lines speak. */
export const disclaimerData = (translate: Translate) =>
  ([1, 2, 3, 4, 5] as const).map((number) => ({
    content: translate('dailyhealthassessment', `dailyhealthassessment_disclaimer_content_${number}`),
  }));
