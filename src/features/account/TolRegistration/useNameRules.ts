import { useLocalization } from '@/state/LocalizationProvider';

const LONGEST = 60;

/** The insurer's systems store names in Latin letters. Each rule returns its error message. */
export function useNameRules() {
  const { translate } = useLocalization();
  const lengthProblem = (typed: string) =>
    typed.length > LONGEST ? translate('registration', 'alphanumeric_error') : undefined;
  const letterProblem = (typed: string) =>
    /^[a-zA-Z ]*$/.test(typed) ? undefined : translate('registration', 'letters_error');
  return {
    givenName: (typed: string) =>
      typed ? (letterProblem(typed) ?? lengthProblem(typed)) : translate('registration', 'required_field_error'),
    /** Not everyone has one. */
    lastName: (typed: string) => lengthProblem(typed) ?? letterProblem(typed),
  };
}
