import { keyValueStore } from '../../../platform/keyValueStore';

/** The home host may then suggest an offer of the insurer's. */
export const noteGoodResult = () => void keyValueStore.set('@suggestionModal', 'true').catch(() => {});
