import type { useLocalization } from '../../../state/LocalizationProvider';

type Translate = ReturnType<typeof useLocalization>['translate'];

const paragraphs = [
  'dailyhealthassessment_disclaimer_content_1',
  'dailyhealthassessment_disclaimer_content_2',
  'dailyhealthassessment_disclaimer_content_3',
  'dailyhealthassessment_disclaimer_content_4',
  'dailyhealthassessment_disclaimer_content_5',
] as const;

/** The health disclaimer, of which the consent lines speak. */
export const disclaimerData = (translate: Translate) =>
  paragraphs.map((key) => ({ content: translate('dailyhealthassessment', key) }));
