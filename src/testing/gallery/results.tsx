/*
 * Draws the BMI range bar for three sample values, followed by the credit and the doctor
 * consultation card with and without a membership type. For each sample, segments turns the table
 * of bands into translated bar segments and marks the one that contains the value. The tooltip
 * text is the same for all samples, whatever band they fall in.
 */
import { ScrollView } from 'react-native';
import { colors } from '@/base/risk';
import { fontStyles } from '@/base/theme/theme';
import { PoweredbyZH } from '@/features/vitalis/Assessments/PoweredbyZH';
import { RangeBar } from '@/features/vitalis/Assessments/RangeBar';
import { ResultBox } from '@/features/vitalis/Assessments/ResultBox';
import { DoctorConsultation } from '@/features/vitalis/CardiacAssestment/DoctorConsultation';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';

/**
 * Title key, range key, color, lowest and highest value. Both limits are inclusive and neighbours
 * lie 0.01 apart, so a value from 0 to 100 with at most two decimals falls into exactly one band.
 * The const assertion keeps the keys as literal types for translate.
 */
const bands = [
  ['underweight', 'underweight_rang', colors.RED, 0, 18.49],
  ['acceptable', 'acceptable_rang', colors.GREEN, 18.5, 24.99],
  ['increased_risk', 'increased_risk_rang', colors.YELLOW, 25, 29.99],
  ['overweight', 'overweight_rang', colors.RED, 30, 100],
] as const;

export default function Results() {
  const { translate } = useLocalization();
  const segments = (value: number) =>
    bands.map(([title, range, color, min, max]) => ({
      title: translate('bmicalculator', title) ?? '',
      range: translate('bmicalculator', range) ?? '',
      color,
      indicator: value >= min && value <= max,
      rangeMinMax: { min, max },
    }));
  // The samples test the edges: 18.5 is the lowest and 24.99 the highest value of the acceptable
  // band, and 33 lies inside the overweight band.
  return (
    <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 40, gap: 24 }}>
      {[18.5, 24.99, 33].map((value) => (
        <RangeBar
          key={value}
          BMIRangeValue={value}
          rangeBarValues={segments(value)}
          bmiOverWeightValue={29.9}
          showToolTip
          TooltipItem={
            <ResultBox>
              <FontedText text={translate('bmicalculator', 'overweight_title_self')} style={fontStyles.h4} />
              <FontedText text={translate('bmicalculator', 'overweight_text_self')} style={fontStyles.body} />
            </ResultBox>
          }
        />
      ))}
      <PoweredbyZH />
      <DoctorConsultation membershipType="Premium" />
      <DoctorConsultation />
    </ScrollView>
  );
}
