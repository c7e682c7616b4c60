import { keyValueStore } from '@/platform/keyValueStore';

/** Sets the flag that lets the dashboard suggest one of the insurer's offers. */
export const noteGoodResult = () => keyValueStore.set('@suggestionModal', 'true').catch(() => {});
