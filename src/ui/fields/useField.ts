import { useState } from 'react';

/** Field state that shows its error after the first `check`, or with `isEager` from the first keystroke. */
export function useField(
  problemOf: (value: string) => string | undefined,
  { isEager = false, isCheckedOnBlur = false, initial = '' } = {},
) {
  const [typed, setTyped] = useState<string>();
  const [isChecked, setIsChecked] = useState(false);
  const value = typed ?? initial;
  const problem = problemOf(value);

  /** Returns whether the value is valid; if not, the field shows its error. */
  function check() {
    setIsChecked(true);
    return !problem;
  }
  return {
    value,
    /** Nothing until something has been typed; an emptied field holds an empty text. */
    typed,
    check,
    /** Props for `Input` and similar fields. */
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
