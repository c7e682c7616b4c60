import { secondaryBerrishColor, secondaryTealishColor, secondaryYellowishColor } from '@/base/theme/theme';
import type { useLocalization } from '@/state/LocalizationProvider';

export type Translate = ReturnType<typeof useLocalization>['translate'];

/** The result screen's content for a risk band. */
export type CardiacBandContent = {
  color: string;
  subTitle: (isMyself: boolean) => string;
  do: string[];
  donts: string[];
};

type Bands = Record<'LOW' | 'MODERATE' | 'HIGH', CardiacBandContent>;

export function CARDIAC_RESULTS(translate: Translate): Bands {
  const dos = (...numbers: (1 | 2 | 3 | 4 | 5 | 6 | 7 | 8)[]) =>
    numbers.map((number) => translate('cardiacassessment', `dos_${number}`));
  const donts = (...numbers: (1 | 2 | 3 | 4 | 5)[]) =>
    numbers.map((number) => translate('cardiacassessment', `donts_${number}`));
  const description = (band: 'low_result' | 'moderate' | 'high') => (isMyself: boolean) =>
    translate('cardiacassessment', `${band}_description_${isMyself ? 'self' : 'family'}`);
  return {
    LOW: {
      color: secondaryTealishColor,
      subTitle: description('low_result'),
      do: dos(1, 2, 3, 4, 5),
      donts: donts(1, 2, 3, 4),
    },
    MODERATE: {
      color: secondaryYellowishColor,
      subTitle: description('moderate'),
      do: dos(1, 2, 3, 4, 8),
      donts: donts(1, 2, 3, 4),
    },
    HIGH: {
      color: secondaryBerrishColor,
      subTitle: description('high'),
      do: dos(1, 2, 3, 4, 6, 7),
      donts: donts(1, 2, 3, 4, 5),
    },
  };
}
