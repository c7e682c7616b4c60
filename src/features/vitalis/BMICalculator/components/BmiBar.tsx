/*
 * Turns a BMI into a scale with one segment per band and an explanation of the band it falls in.
 * The band found here both marks the segment and selects the texts, so the two cannot disagree.
 */
import { toBanglaNumber } from '@/base/digits';
import { BmiBands, bmiBandOf, bmiOverWeightValue } from '@/base/risk';
import { fontStyles } from '@/base/theme/theme';
import { RangeBar } from '@/features/vitalis/Assessments/RangeBar';
import { ResultBox } from '@/features/vitalis/Assessments/ResultBox';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import { MarkedParagraph } from '@/ui/text/Paragraph/Paragraph';
import { bmiConstants } from '../bmiConstants';

type Props = { bmi: string; isMyself: boolean };

/** The BMI on its scale, and what it means. */
export function BmiBar({ bmi, isMyself }: Props) {
  const { translate, language } = useLocalization();
  const texts = bmiConstants(isMyself, translate);
  // Without a matching band no segment is marked and the explanation is left out, but the scale
  // itself is still drawn.
  const band = bmiBandOf(bmi);
  // Starts the sentence that `meaning` completes: this text, then the figure in bold, a comma and
  // the meaning.
  const score = translate('bmicalculator', isMyself ? 'score_text_self' : 'score_text_family');
  // The BMI stays a string for display, so "31.20" keeps its last zero; only the position on the
  // bar uses a number.
  const figure = language === 'bd' ? toBanglaNumber(bmi) : bmi;
  const plain = { ...fontStyles.body, lineHeight: 24 };
  return (
    <RangeBar
      BMIRangeValue={Number(bmi)}
      bmiOverWeightValue={bmiOverWeightValue}
      rangeBarValues={BmiBands.map(({ name, color, min, max }) => ({
        title: texts[name].label,
        range: texts[name].range,
        color,
        indicator: name === band,
        rangeMinMax: { min, max },
      }))}
      showToolTip={!!band}
      TooltipItem={
        band && (
          <ResultBox>
            <FontedText role="heading" text={texts[band].title} style={fontStyles.h4} />
            <MarkedParagraph text={`${score} **${figure}**, ${texts[band].meaning}`} style={plain} />
            <FontedText text={texts[band].suggestion} style={plain} />
          </ResultBox>
        )
      }
    />
  );
}
