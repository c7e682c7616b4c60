import { create } from 'zustand';
import { emit } from '@/base/events';
import { onUserChange } from '@/base/userChange';
import { useAuth } from './AuthProvider';

const useProfileLoad = create(() => ({ hasFailed: false }));

/** The dashboard reports whether its latest profile load failed. */
export const setProfileLoadFailed = (hasFailed: boolean) => useProfileLoad.setState({ hasFailed });

onUserChange(() => setProfileLoadFailed(false));

/** True when there is no profile and its latest load failed: screens then show the error state instead of placeholders. */
export function useIsProfileMissing() {
  const { profile } = useAuth();
  const { hasFailed } = useProfileLoad();
  return hasFailed && !profile;
}

export const reloadProfile = () => emit('refreshProfile');
