import { create } from 'zustand';
import { emit } from '@/base/events';
import { onUserChange } from '@/base/userChange';
import { useAuth } from './AuthProvider';

const useProfileLoad = create(() => ({ hasFailed: false }));

/** The home host reports how its latest load of the profile stands. */
export const setProfileLoadFailed = (hasFailed: boolean) => useProfileLoad.setState({ hasFailed });

onUserChange(() => setProfileLoadFailed(false));

/** There is no profile, and none is on its way: what waits for it shows the failed state instead of placeholders. */
export function useIsProfileMissing() {
  const { profile } = useAuth();
  const { hasFailed } = useProfileLoad();
  return hasFailed && !profile;
}

export const reloadProfile = () => emit('refreshProfile');
