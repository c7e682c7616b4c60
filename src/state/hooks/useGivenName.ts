import { useEffect, useState } from 'react';
import { keyValueStore } from '@/platform/keyValueStore';

/** What someone is called who registered with a number and a name only, else "". */
export function useGivenName() {
  const [givenName, setGivenName] = useState('');
  useEffect(() => {
    keyValueStore.get('@givenName').then(
      (stored) => setGivenName(stored ?? ''),
      () => {}, // then nobody is named
    );
  }, []);
  return givenName;
}
