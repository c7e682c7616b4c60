import type { AxiosResponse } from 'axios';
import type { PdfReport } from '@/services/requests/customerPortal';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { DownloadAndShare } from './DownloadAndShare';
import { useNotDownloaded } from './useNotDownloaded';

type Ask = () => Promise<Pick<AxiosResponse<PdfReport>, 'data'>>;
type Options = {
  /** Shown when the request fails, or the response has neither a document nor a reason. */
  failed?: string;
  isNumbered?: boolean;
};

/**
 * A failed request counts as an empty report. Kept outside the hook because the React Compiler skips hooks with a
 * `try`.
 */
async function reportOf(ask: Ask): Promise<PdfReport> {
  try {
    return (await ask()).data;
  } catch {
    return {};
  }
}

/**
 * Requests a document behind the loader, then saves and opens it; if the user has left the screen, it is only saved.
 * Resolves to whether it is being opened.
 */
export function useDocument() {
  const run = useOneAtATime();
  const onFail = useNotDownloaded();
  return async (ask: Ask, fileName: string, { failed = 'Something went wrong!', isNumbered }: Options = {}) => {
    const outcome = { opens: false };
    await run(async (isStillOpen) => {
      const { status, data, message } = await reportOf(ask);
      if (!status || !data) return showErrorToast((!status && message) || failed);
      outcome.opens = isStillOpen();
      void DownloadAndShare({ data, fileName, isNumbered, opens: outcome.opens, onFail });
    });
    return outcome.opens;
  };
}
