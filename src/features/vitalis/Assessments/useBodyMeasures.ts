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
/** The errors for an empty field, a weight that is not an integer of up to three digits, and a weight of 0. */
type Messages = Record<'required' | 'invalid' | 'tooSmall', string>;

/** Each rule returns the error message for an invalid value. */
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

/** Form state for `BodyFields`, initialised with the stored values. */
export function useBodyMeasures({ height, weight }: Stored, messages: Messages) {
  const stored = Number(height) ? convertFractionalFeet(Number(height)) : undefined;
  const rules = heightWeightSchema(messages);
  const feet = useField(rules.feet, { initial: stored ? `${stored.feet}` : '' });
  const inch = useField(rules.inch, { initial: stored ? `${stored.inches}` : '' });
  const kilograms = useField(rules.weight, { initial: weight ? `${weight}` : '' });

  return {
    fields: { feet, inch, kilograms },
    /** Returns undefined and shows the errors if a field is invalid. */
    read(): BodyMeasures | undefined {
      if ([feet, inch, kilograms].map(({ check }) => check()).includes(false)) return undefined;
      return { height: mergeFeetAndInches(feet.value, inch.value), weight: kilograms.value };
    },
  };
}
