import { saveVendorVisitedLog, type VendorVisitLog } from '@/services/requests/healthMart';
import { useAuth } from '@/state/AuthProvider';

type Visited = 'category' | 'vendor' | 'offer' | 'book_free_consultation';

/** Counts what the user looks at. Nobody waits for it, and a visit that gets lost is not counted. */
export function useVisitLog() {
  const uuid = useAuth().profile?.uuid;
  return (category: Visited, vendorId: VendorVisitLog['vendorId']) =>
    void saveVendorVisitedLog({ uuid, vendorId, category }).catch(() => {});
}
