import { DAY_FIRST, dayOf } from '@/base/dates';
import { convertFractionalFeet } from '@/base/height';
import type { UserProfile } from '@/base/profile';
import { bmiBandOf } from '@/base/risk';
import { COLORS } from '@/base/theme/palette';
import type { HealthInformationItem } from '@/services/requests/homeDashboard';

/** A fact about the user that the loader shows; the first one is the avatar. */
export type LoaderFact = { key: string; label?: string; value?: string | null; color?: string };

function heightOf(height: number) {
  const { feet, inches } = convertFractionalFeet(height);
  return `${feet} Ft ${inches} in`;
}

/** `health` holds the health tools' results; the first with each name is used. The short list omits them. */
export function loaderFacts(
  profile: UserProfile | null | undefined,
  health: HealthInformationItem[],
  { isFull = true, today = new Date() } = {},
): LoaderFact[] {
  const { gender, height, weight, dateOfBirth } = profile ?? {};
  const birthday = dayOf(dateOfBirth, DAY_FIRST);
  const age = birthday && dayOf(today)?.diff(birthday, 'year');
  const short: LoaderFact[] = [
    { key: 'profile' },
    { key: 'age', label: 'Age', value: age?.toString(), color: COLORS.lightgray },
    { key: 'gender', value: gender, color: COLORS.dot3 },
  ];
  if (!isFull) return short;

  const result = (name: string) => health.find((item) => item?.name === name);
  const bmi = result('BMI Calculator');
  // The tool is listed before its first use, without a result.
  const band = bmi && (bmi.bmiHeight || bmi.bmiWeight ? bmiBandOf(bmi.result) : '');
  const cardiac = result('Cardiac Assessment')?.result;
  const diabetes = result('Diabetes Risk Assessment')?.result;
  const further: (LoaderFact | false)[] = [
    !!height && { key: 'height', label: 'Height', value: heightOf(height), color: COLORS.blue5 },
    !!weight && { key: 'weight', label: 'Weight', value: `${weight} kg`, color: COLORS.yellow },
    band !== undefined && { key: 'bmi', label: 'BMI', value: band, color: COLORS.lightgray },
    !!cardiac && { key: 'cardiac', label: 'Cardiac', value: cardiac, color: COLORS.lightgray },
    !!diabetes && { key: 'diabetes', label: 'Diabetes', value: diabetes, color: COLORS.lightgray },
  ];
  return [...short, ...further.filter((fact) => fact !== false)];
}
