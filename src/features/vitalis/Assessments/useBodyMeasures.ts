import { convertFractionalFeet, mergeFeetAndInches } from '../../../base/height';
import { useField } from '../../account/TolLogin/useField';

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

/** The fields of `BodyFields`, which begin with what is stored. */
export function useBodyMeasures({ height, weight }: Stored, { required, invalid, tooSmall }: Messages) {
  const stored = Number(height) ? convertFractionalFeet(Number(height)) : undefined;
  const isChosen = (text: string) => (text ? undefined : required);
  const feet = useField(isChosen, { initial: stored ? `${stored.feet}` : '' });
  const inch = useField(isChosen, { initial: stored ? `${stored.inches}` : '' });
  const kilograms = useField(
    (text) => {
      if (!text) return required;
      if (!/^(0|[1-9]\d{0,2})$/.test(text)) return invalid;
      return text === '0' ? tooSmall : undefined;
    },
    { initial: weight ? `${weight}` : '' },
  );

  return {
    fields: { feet, inch, kilograms },
    /** Nothing when one of them cannot be taken; it then tells why. */
    read(): BodyMeasures | undefined {
      if ([feet, inch, kilograms].map(({ check }) => check()).includes(false)) return undefined;
      return { height: mergeFeetAndInches(feet.value, inch.value), weight: kilograms.value };
    },
  };
}
