import { useQuery } from '@tanstack/react-query';
import { type DzikrCard, ramadanGetAllDzikr } from '@/services/requests/ramadan';
import { useAuth } from '@/state/AuthProvider';
import { serverCache } from '@/state/serverCache';

const keyOf = (uuid: string | undefined) => ['dzikr-cards', uuid];

/** The user's counters, refetched whenever their screen gains focus. */
export function useDzikrCards(isInFront: boolean) {
  const uuid = useAuth().profile?.uuid;
  return useQuery(
    {
      queryKey: keyOf(uuid),
      queryFn: async () => (await ramadanGetAllDzikr(uuid)).data.dzikrCards,
      enabled: isInFront && !!uuid,
      retry: false,
    },
    serverCache,
  );
}

/** Writes a saved change into the cache, so that the list is correct before its refetch. */
export const updateDzikrCard = (uuid: string | undefined, id: DzikrCard['id'], change: Partial<DzikrCard>) =>
  serverCache.setQueryData<DzikrCard[]>(keyOf(uuid), (cards) =>
    cards?.map((card) => (card.id === id ? { ...card, ...change } : card)),
  );

export const removeDzikrCard = (uuid: string | undefined, id: DzikrCard['id']) =>
  serverCache.setQueryData<DzikrCard[]>(keyOf(uuid), (cards) => cards?.filter((card) => card.id !== id));

export const reloadDzikrCards = (uuid: string | undefined) => serverCache.invalidateQueries({ queryKey: keyOf(uuid) });
