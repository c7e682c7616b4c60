import { COLORS } from '../../../base/palette';
import {
  BMI_ACCEPTABLE_END,
  BMI_ACCEPTABLE_START,
  BMI_INCREASED_RISK_END,
  BMI_INCREASED_RISK_START,
} from '../../../base/risk';
import type { HealthInformationItem } from '../../../services/requests/homeDashboard';
import type { useLocalization } from '../../../state/LocalizationProvider';

export type Translate = ReturnType<typeof useLocalization>['translate'];

const bandOf = (bmi: number) => {
  if (bmi < BMI_ACCEPTABLE_START) return { key: 'bmi_underweight', color: COLORS.berry } as const;
  if (bmi <= BMI_ACCEPTABLE_END) return { key: 'bmi_acceptable', color: COLORS.teal } as const;
  if (bmi >= BMI_INCREASED_RISK_START && bmi <= BMI_INCREASED_RISK_END)
    return { key: 'bmi_increasedRisk', color: COLORS.yellow } as const;
  return bmi > BMI_INCREASED_RISK_END ? ({ key: 'bmi_overweight', color: COLORS.berry } as const) : undefined;
};

/** What a BMI means, in words and colour. */
export function getBMIResultData(
  { result, bmiHeight, bmiWeight }: Pick<HealthInformationItem, 'result' | 'bmiHeight' | 'bmiWeight'>,
  translate: Translate,
): { title?: string; text?: string; color?: string } {
  if (!bmiHeight && !bmiWeight) return { title: '', text: '' };
  const band = bandOf(Number.parseFloat(result ?? ''));
  return band ? { title: translate('dashboard', band.key), color: band.color } : {};
}
