import type { useLocalization } from '@/state/LocalizationProvider';

/** The answers for a treatment abroad, in both languages. */
const countries = ['India', 'Thailand', 'Singapore', 'Others'] as const;

export const internationalList = (translate: ReturnType<typeof useLocalization>['translate']) =>
  countries.map((name, index) => ({
    id: index + 1,
    name,
    label: translate('onboardingquestionnaire', `international_option_${(index + 1) as 1 | 2 | 3 | 4}`),
  }));

export type TreatmentTab = 'Zerodavoze' | 'International';

/** The tab that holds the answer to the treatment question. */
export function tabOf([answer]: readonly { answer: string }[] = []): TreatmentTab {
  return countries.some((name) => name === answer?.answer) ? 'International' : 'Zerodavoze';
}
