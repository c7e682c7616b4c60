import { keyValueStore } from '@/platform/keyValueStore';

/** The home host may then suggest an offer of the insurer's. */
export const noteGoodResult = () => keyValueStore.set('@suggestionModal', 'true').catch(() => {});
