import { getHospitalList } from '@/services/requests/lifeCard';
import { useAuth } from '@/state/AuthProvider';
import { useQuietLoad } from '@/state/hooks/useLoad';
import type { Place } from './hospitals';

/** Fetches a place's hospitals, and refetches whenever `place` is a new object. */
export function useHospitals(place: Place | undefined, setLoading?: (on: boolean) => void) {
  const uuid = useAuth().profile?.uuid;
  return useQuietLoad(
    uuid && place,
    async () => (await getHospitalList(uuid ?? '', place?.country, place?.region)).data,
    setLoading,
  );
}
