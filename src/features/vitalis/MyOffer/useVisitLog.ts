import { saveVendorVisitedLog, type VendorVisitLog } from '@/services/requests/healthMart';
import { useAuth } from '@/state/AuthProvider';

type Visited = 'category' | 'vendor' | 'offer' | 'book_free_consultation';

/** Logs what the user views. Fire and forget: a failed request is not retried. */
export function useVisitLog() {
  const uuid = useAuth().profile?.uuid;
  return (category: Visited, vendorId: VendorVisitLog['vendorId']) =>
    void saveVendorVisitedLog({ uuid, vendorId, category }).catch(() => {});
}
