/*
 * Turns a BMI result into a translated band name and a colour, using the shared band rules.
 */
import { type BmiBand, bmiBandOf } from '@/base/risk';
import { COLORS } from '@/base/theme/palette';
import type { HealthInformationItem } from '@/services/requests/homeDashboard';
import type { useLocalization } from '@/state/LocalizationProvider';

export type Translate = ReturnType<typeof useLocalization>['translate'];

/**
 * `satisfies` makes a missing band a compile error, while `as const` keeps the keys literal for
 * `translate`.
 */
const shown = {
  Underweight: { key: 'bmi_underweight', color: COLORS.berry },
  Acceptable: { key: 'bmi_acceptable', color: COLORS.teal },
  'Increased Risk': { key: 'bmi_increasedRisk', color: COLORS.yellow },
  Overweight: { key: 'bmi_overweight', color: COLORS.berry },
} as const satisfies Record<BmiBand, object>;

/** The label and colour for a BMI. */
export function getBMIResultData(
  { result, bmiHeight, bmiWeight }: Pick<HealthInformationItem, 'result' | 'bmiHeight' | 'bmiWeight'>,
  translate: Translate,
): { title?: string; text?: string; color?: string } {
  // Applies only when height and weight are both missing or zero; one of them is enough to go on.
  if (!bmiHeight && !bmiWeight) return { title: '', text: '' };
  const band = bmiBandOf(result);
  // A result outside the known bands gives neither title nor colour.
  return band ? { title: translate('dashboard', shown[band].key), color: shown[band].color } : {};
}
