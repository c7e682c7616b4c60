import { useEffect, useState } from 'react';
import { keyValueStore } from '@/platform/keyValueStore';

/** The name of a user who registered with only a number and a name, else "". */
export function useGivenName() {
  const [givenName, setGivenName] = useState('');
  useEffect(() => {
    keyValueStore.get('@givenName').then(
      (stored) => setGivenName(stored ?? ''),
      () => {}, // on a storage error the name stays empty
    );
  }, []);
  return givenName;
}
