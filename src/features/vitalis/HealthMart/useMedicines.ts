/*
 * Supplies one product list from two queries: a category paged by offset, and a search that takes
 * over at three characters. Both queries are always declared, and `enabled` decides which may
 * fetch.
 */
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import { getProductsByCategory, type MedEasyProduct, searchMedicines } from '@/services/requests/healthMart';
import { useGlobalStore } from '@/state/globalStore';
import { serverCache } from '@/state/serverCache';

/**
 * Used for both the range and the step: offsets run 0–10, then 10–20.
 */
const PAGE = 10;
const SHORTEST_SEARCH = 3;
/** Nothing is cached between visits, and retrying is left to the user. */
const once = { gcTime: 0, retry: false };

/**
 * Turns an unsuccessful answer into an exception, since the query reports an error only when its
 * function rejects.
 */
async function listed(request: ReturnType<typeof searchMedicines>): Promise<MedEasyProduct[]> {
  const { success, data } = (await request).data;
  if (!success) throw new Error('The catalogue gave no list');
  return data;
}

/** Adjacent pages overlap when the catalogue changes between their requests. */
const distinct = (products: MedEasyProduct[] | undefined) =>
  products && [...new Map(products.map((product) => [product.id, product])).values()];

/** The category's paged list, or search results across all categories. */
export function useMedicines(search: string) {
  const { title, category } = useGlobalStore(({ cart }) => cart);
  const isSearching = search.length >= SHORTEST_SEARCH;
  const hasList = title !== 'Search';
  const pages = useInfiniteQuery(
    {
      queryKey: ['medicines', category],
      queryFn: ({ pageParam: from }) => listed(getProductsByCategory({ category, from, to: from + PAGE })),
      initialPageParam: 0,
      // An empty page ends the list; a short one does not, so one extra request finds the end.
      getNextPageParam: (page, _pages, from) => (page.length ? from + PAGE : undefined),
      enabled: hasList,
      ...once,
    },
    serverCache,
  );
  const found = useQuery(
    {
      queryKey: ['medicines', 'search', search],
      queryFn: () => listed(searchMedicines(search)),
      enabled: isSearching,
      ...once,
    },
    serverCache,
  );

  // A failed later page leaves `data` in place, so `hasFailed` stays false and the loaded products
  // remain visible.
  const { data, isLoading, isError, refetch } = isSearching ? found : pages;
  return {
    products: distinct(isSearching ? found.data : pages.data?.pages.flat()),
    isLoading,
    hasFailed: isError && !data,
    reload: () => void refetch(),
    isLoadingMore: !isSearching && pages.isFetchingNextPage,
    loadMore() {
      // With `cancelRefetch: false`, repeated scroll events join the running request instead of
      // restarting it.
      if (!isSearching && pages.hasNextPage) void pages.fetchNextPage({ cancelRefetch: false });
    },
  };
}
