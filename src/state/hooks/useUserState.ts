import { useEffect, useState } from 'react';
import { onUserChange } from '@/base/userChange';

/** `useState` for providers, which outlive a session: each login and logout puts the first value back. */
export function useUserState<Value>(initial: Value) {
  const [first] = useState(initial);
  const [value, setValue] = useState(initial);
  useEffect(() => onUserChange(() => setValue(first)), [first]);
  return [value, setValue] as const;
}
