/*
 * Turns a health entry into the fields of a result card. Common fields come first: colour, result
 * in the user's language, and date. The tool's category then selects a function in `details` whose
 * fields are laid over them. An entry without a result gives an empty object.
 */
import dayjs from 'dayjs';
import { convertFractionalFeet } from '@/base/height';
import { colors } from '@/base/risk';
import type { HealthInformationItem } from '@/services/requests/homeDashboard';
import type { HealthResultCardData } from '@/ui/cards/CardWithImage';
import { getBMIResultData, type Translate } from './getBMIResultData';
import { categorize, type ToolCategory } from './tools';

type Texts = { language: string; translate: Translate };

/** Splits "110 mg/dL" into value and unit. */
const split = (reading?: string | null) => {
  // "120/80 mmHg" gives "120/80" and "mmHg"; further words stay in the unit. A null reading gives
  // two empty strings.
  const [value = '', ...unit] = (reading ?? '').trim().split(' ');
  return { value, unit: unit.join(' ') };
};

const body = ({ bmiWeight }: HealthInformationItem, height: string, unit: string, translate: Translate) => ({
  title1: translate('dashboard', 'weight'),
  title1Value: String(bmiWeight ?? ''),
  title1Unit: translate('dashboard', 'kg'),
  title2: translate('dashboard', 'height'),
  title2Value: height,
  title2Unit: unit,
});

/** Per-tool fields that extend or override the common result. */
const details: Partial<
  Record<ToolCategory, (item: HealthInformationItem, translate: Translate) => Partial<HealthResultCardData>>
> = {
  // The band name replaces the numeric result. If no band is found, the undefined title and colour
  // still override the common ones.
  bmi(item, translate) {
    const { title, color } = getBMIResultData(item, translate);
    // The 0 only stands in for a missing height; its conversion is not shown, as the height text
    // is then left empty.
    const { feet, inches } = convertFractionalFeet(item.bmiHeight ?? 0);
    return {
      indicatorColor: color,
      result: title,
      ...body(item, item.bmiHeight ? `${feet}.${inches}` : '', '', translate),
    };
  },
  // Puts the untranslated result back over the Bangla one, and shows the height as decimal feet,
  // such as "5.5".
  calorie: (item, translate) => ({
    indicatorColor: colors.BLUE,
    result: item.result ?? undefined,
    ...body(item, String(item.bmiHeight ?? ''), 'feet', translate),
  }),
  cardiac({ bloodPressure, cholesterol }, translate) {
    const pressure = split(bloodPressure);
    const fat = split(cholesterol);
    // `parseFloat` reads the leading number, so "120/80" counts as 120. Zero or an empty reading
    // fails the test, and one failure hides both readings.
    if (!(Number.parseFloat(pressure.value) > 0 && Number.parseFloat(fat.value) > 0)) return {};
    return {
      title1: translate('dashboard', 'blood_pressure'),
      title1Value: pressure.value,
      title1Unit: pressure.unit,
      title2: translate('dashboard', 'cholesterol'),
      title2Value: fat.value,
      title2Unit: fat.unit,
    };
  },
  // Works from the raw result, so the value and unit replace a Bangla version too.
  blood({ result }) {
    const { value, unit } = split(result);
    return { result: value, resultUnit: unit };
  },
};

/** The latest result of a tool; empty while it has none. */
export function getResult(item: HealthInformationItem, { language, translate }: Texts): HealthResultCardData {
  // Weight and height alone are not enough to show anything.
  if (!item.result) return {};
  const category = categorize(item.name);
  const day = dayjs(item.assessmentDate);
  // The spread must stay last so that tool fields win; an unknown category spreads nothing. The
  // date is tested itself because dayjs turns undefined into the current time, which is valid.
  return {
    indicatorColor: item.color ?? undefined,
    result: (language === 'bd' && item.resultInBd) || item.result,
    assessmentDate: item.assessmentDate && day.isValid() ? day.locale('en').format('ddd, DD MMM') : undefined,
    category,
    ...(category && details[category]?.(item, translate)),
  };
}
