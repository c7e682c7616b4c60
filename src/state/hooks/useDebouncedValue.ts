import { useEffect, useState } from 'react';

/** The text once nothing has been typed for a moment. */
export function useDebouncedValue(text: string, delayMs = 200) {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(text), delayMs);
    return () => clearTimeout(timer);
  }, [text, delayMs]);
  return settled;
}
