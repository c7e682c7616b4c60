import { useLoader } from '@/state/LoaderProvider';
import { PreLoader } from './PreLoader/PreLoader';

/** The one loader above every screen. */
export function TolmarLoader() {
  const { isLoading } = useLoader();
  return isLoading ? <PreLoader /> : null;
}
