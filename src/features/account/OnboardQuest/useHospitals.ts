import { keepPreviousData, useInfiniteQuery } from '@tanstack/react-query';
import { getOnboardingHospitals } from '@/services/requests/onboarding';
import { useDebouncedValue } from '@/state/hooks/useDebouncedValue';
import { serverCache } from '@/state/serverCache';

const PAGE_SIZE = 50;

/** Paged hospital search. The current results stay until new ones arrive. */
export function useHospitals(search: string) {
  const text = useDebouncedValue(search).trim();
  const { data, fetchNextPage, hasNextPage, isFetching, isError, refetch } = useInfiniteQuery(
    {
      queryKey: ['onboarding-hospitals', text],
      queryFn: async ({ pageParam }) =>
        (await getOnboardingHospitals('Zerodavoze', text, `${pageParam}`, PAGE_SIZE)).data,
      initialPageParam: 0,
      getNextPageParam: ({ totalNumberOfRecords = 0 }, _pages, page) =>
        page < Math.floor(totalNumberOfRecords / PAGE_SIZE) ? page + 1 : undefined,
      placeholderData: keepPreviousData,
      retry: false,
    },
    serverCache,
  );
  return {
    data: data?.pages.flatMap(({ hospitals }) => hospitals),
    isLoading: isFetching,
    hasFailed: isError,
    onRetry: refetch,
    onEndReached: () => void (hasNextPage && !isFetching && fetchNextPage()),
  };
}
