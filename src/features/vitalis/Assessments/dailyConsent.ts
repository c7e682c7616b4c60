import type { useLocalization } from '@/state/LocalizationProvider';

type Translate = ReturnType<typeof useLocalization>['translate'];

/** The consent line of the daily health assessment, which the diabetes test shares. */
export const dailyConsent = (translate: Translate) => ({
  disclaimerContentFirst: translate('dailyhealthassessment', 'dailyhealthassessment_disclaimer_text_1'),
  disclaimerContentSecond: translate('dailyhealthassessment', 'dailyhealthassessment_disclaimer_text_2'),
  disclaimerContentThird: translate('dailyhealthassessment', 'dailyhealthassessment_disclaimer_text_3'),
});
