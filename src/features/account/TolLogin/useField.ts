import { useState } from 'react';

/** A field that shows what is wrong with it from the first check on. */
export function useField(problemOf: (value: string) => string | undefined) {
  const [value, setValue] = useState('');
  const [isChecked, setIsChecked] = useState(false);
  const problem = problemOf(value);
  return {
    value,
    /** Whether the value can be sent; if not, the field now tells why. */
    check() {
      setIsChecked(true);
      return !problem;
    },
    /** For `Input` and its kin. */
    field: { value, onChangeText: setValue, isError: isChecked && !!problem, errorMessage: problem },
  };
}
