import { toBanglaNumber } from '@/base/digits';
import { colors } from '@/base/risk';
import { fontFamily, fontStyles } from '@/base/theme/theme';
import { RangeBar } from '@/features/vitalis/Assessments/RangeBar';
import { ResultBox } from '@/features/vitalis/Assessments/ResultBox';
import { useLocalization } from '@/state/LocalizationProvider';
import { FontedText } from '@/ui/text/FontedText';
import { Paragraph } from '@/ui/text/Paragraph/Paragraph';
import { HighValue, lowValue, ModerateEnd, ModerateVlaue, type Risk, riskOf } from '../score';

const HighEnd = 100;

const bands = [
  { risk: 'LOW', title: 'low_title', range: 'scale_low', color: colors.GREEN, min: 0, max: lowValue },
  {
    risk: 'MODERATE',
    title: 'moderate_title',
    range: 'scale_moderate',
    color: colors.YELLOW,
    min: ModerateVlaue,
    max: ModerateEnd,
  },
  { risk: 'HIGH', title: 'high_title', range: 'scale_high', color: colors.RED, min: HighValue, max: HighEnd },
] as const;

/** The result box's texts: what the score means, and advice whose middle part is bold. */
const texts = {
  LOW: { heading: 'low_risk_title', meaning: 'score_low_text', advice: 'score_low_subtext' },
  MODERATE: {
    heading: 'score_moderate_title',
    meaning: 'score_moderate_text',
    advice: 'score_moderate_subtext',
    after: 'score_moderate_sub_after_text',
  },
  HIGH: {
    heading: 'score_high_title',
    meaning: 'score_high_text',
    advice: 'score_high_subtext',
    after: 'score_high_sub_after_text',
  },
} as const;

type Props = { score?: number; isMyself: boolean };

/** Without a score, no band is marked and no explanation is shown. */
export function ScoreBar({ score, isMyself }: Props) {
  const { translate } = useLocalization();
  const risk = score === undefined ? undefined : riskOf(score);
  return (
    <RangeBar
      BMIRangeValue={score}
      bmiOverWeightValue={HighValue}
      rangeBarValues={bands.map(({ title, range, color, min, max, ...band }) => ({
        title: translate('diabetesriskassessment', title),
        range: translate('diabetesriskassessment', range),
        color,
        indicator: band.risk === risk,
        rangeMinMax: { min, max },
      }))}
      showToolTip={!!risk}
      TooltipItem={risk && <Explanation score={score ?? 0} risk={risk} isMyself={isMyself} />}
    />
  );
}

function Explanation({ score, risk, isMyself }: { score: number; risk: Risk; isMyself: boolean }) {
  const { translate, language } = useLocalization();
  const { heading, meaning, advice, ...more } = texts[risk];
  const whose = isMyself ? 'self' : 'family';
  const bold = { ...fontStyles.body, fontFamily: fontFamily.NotoSans.Bold, lineHeight: 24 };
  const plain = { ...fontStyles.body, lineHeight: 24 };
  const figure = language === 'bd' ? toBanglaNumber(score) : score;
  return (
    <ResultBox>
      <FontedText
        role="heading"
        text={translate('diabetesriskassessment', `${heading}_${whose}`)}
        style={fontStyles.h4}
      />
      <Paragraph style={plain}>
        <FontedText text={translate('diabetesriskassessment', `score_text_${whose}`)} style={plain} />
        <FontedText text={` ${figure}`} style={bold} />
        <FontedText text={`.${translate('diabetesriskassessment', `${meaning}_${whose}`)}`} style={plain} />
      </Paragraph>
      <Paragraph style={plain}>
        <FontedText text={translate('diabetesriskassessment', `${advice}_${whose}`)} style={plain} />
        {'after' in more && (
          <>
            <FontedText
              text={translate(
                'diabetesriskassessment',
                risk === 'HIGH' ? `score_high_moderate_subtext_${whose}` : 'score_bold_moderate_subtext',
              )}
              style={bold}
            />
            <FontedText text={translate('diabetesriskassessment', `${more.after}_${whose}`)} style={plain} />
          </>
        )}
      </Paragraph>
    </ResultBox>
  );
}
