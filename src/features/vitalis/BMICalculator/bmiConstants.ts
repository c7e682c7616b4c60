/*
 * Collects the translated texts of a BMI result in one table, keyed by the band names that the
 * risk calculation uses. The caller looks up the band it has found, and can list all the bands for
 * the scale.
 */
import type { BmiBand } from '@/base/risk';
import type { useLocalization } from '@/state/LocalizationProvider';
import type { TextKey } from '@/translations';

type Translate = ReturnType<typeof useLocalization>['translate'];
type BandTexts = Record<'label' | 'range' | 'title' | 'meaning' | 'suggestion', string>;

/** The texts for each band. `meaning` completes the sentence that starts with the BMI. */
export function bmiConstants(isMyself: boolean, translate: Translate): Record<BmiBand, BandTexts> {
  // Becomes the end of a key, as in `underweight_title_self`. Labels and ranges are the same for
  // everyone, and `meaning` differs only for the two highest bands.
  const whose = isMyself ? 'self' : 'family';
  const text = (key: TextKey<'bmicalculator'>) => translate('bmicalculator', key);
  return {
    Underweight: {
      label: text('underweight'),
      range: text('underweight_rang'),
      title: text(`underweight_title_${whose}`),
      meaning: text('underweight_text'),
      suggestion: text(`underweight_suggestion_${whose}`),
    },
    Acceptable: {
      label: text('acceptable'),
      range: text('acceptable_rang'),
      title: text(`acceptable_title_${whose}`),
      meaning: text('acceptable_text'),
      suggestion: text(`acceptable_suggestion_${whose}`),
    },
    'Increased Risk': {
      label: text('increased_risk'),
      range: text('increased_risk_rang'),
      title: text(`increased_title_${whose}`),
      meaning: text(`increased_text_${whose}`),
      suggestion: text(`increased_suggestion_${whose}`),
    },
    Overweight: {
      label: text('overweight'),
      range: text('overweight_rang'),
      title: text(`overweight_title_${whose}`),
      meaning: text(`overweight_text_${whose}`),
      suggestion: text(`overweight_suggestion_${whose}`),
    },
  };
}
