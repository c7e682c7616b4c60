import { useState } from 'react';

/** A field that shows what is wrong with it after the first `check`, or with `isEager` from the first letter on. */
export function useField(
  problemOf: (value: string) => string | undefined,
  { isEager = false, isCheckedOnBlur = false, initial = '' } = {},
) {
  const [typed, setTyped] = useState<string>();
  const [isChecked, setIsChecked] = useState(false);
  const value = typed ?? initial;
  const problem = problemOf(value);

  /** Whether the value can be sent; if not, the field now tells why. */
  function check() {
    setIsChecked(true);
    return !problem;
  }
  return {
    value,
    /** Nothing until something has been typed; an emptied field holds an empty text. */
    typed,
    check,
    /** For `Input` and its kin. */
    field: {
      value,
      onChangeText(next: string) {
        setTyped(next);
        if (isEager) setIsChecked(true);
      },
      onBlur: isEager || isCheckedOnBlur ? () => void check() : undefined,
      isError: isChecked && !!problem,
      errorMessage: problem,
    },
  };
}
