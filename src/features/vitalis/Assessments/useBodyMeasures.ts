import { convertFractionalFeet, mergeFeetAndInches } from '@/base/height';
import { useField } from '@/ui/fields/useField';

export type BodyMeasures = {
  /** Feet as a decimal with two places. */
  height: string;
  /** Whole kilograms. */
  weight: string;
};

/** Feet as a decimal, and kilograms. */
type Stored = { height?: number | string | null; weight?: number | string | null };
/** For a field that is empty, a weight that is no whole number of three digits, and a weight of 0. */
type Messages = Record<'required' | 'invalid' | 'tooSmall', string>;

/** Each rule gives the message for an entry that cannot be taken. */
function heightWeightSchema({ required, invalid, tooSmall }: Messages) {
  const isChosen = (text: string) => (text ? undefined : required);
  return {
    feet: isChosen,
    inch: isChosen,
    weight(text: string) {
      if (!text) return required;
      if (!/^(0|[1-9]\d{0,2})$/.test(text)) return invalid;
      return text === '0' ? tooSmall : undefined;
    },
  };
}

/** The fields of `BodyFields`, which begin with what is stored. */
export function useBodyMeasures({ height, weight }: Stored, messages: Messages) {
  const stored = Number(height) ? convertFractionalFeet(Number(height)) : undefined;
  const rules = heightWeightSchema(messages);
  const feet = useField(rules.feet, { initial: stored ? `${stored.feet}` : '' });
  const inch = useField(rules.inch, { initial: stored ? `${stored.inches}` : '' });
  const kilograms = useField(rules.weight, { initial: weight ? `${weight}` : '' });

  return {
    fields: { feet, inch, kilograms },
    /** Nothing when one of them cannot be taken; it then tells why. */
    read(): BodyMeasures | undefined {
      if ([feet, inch, kilograms].map(({ check }) => check()).includes(false)) return undefined;
      return { height: mergeFeetAndInches(feet.value, inch.value), weight: kilograms.value };
    },
  };
}
