import type { AxiosResponse } from 'axios';
import type { PdfReport } from '../../../services/requests/customerPortal';
import { useOneAtATime } from '../../../state/useOneAtATime';
import { OrvantaToast } from '../../../ui/OrvantaToast/OrvantaToast';
import { DownloadAndShare } from './DownloadAndShare';

type Options = {
  /** Shown when no answer comes; "" shows nothing. */
  failed?: string;
  /** Whether the service's reason for giving no document is shown. */
  tellsReason?: boolean;
  isNumbered?: boolean;
};

const tell = (text1: string | undefined) => text1 && OrvantaToast.show({ type: 'error', text1 });

/** Asks for a document under the loader, then saves and opens it. Tells whether there was one. */
export function useDocument() {
  const run = useOneAtATime();
  return async (
    ask: () => Promise<Pick<AxiosResponse<PdfReport>, 'data'>>,
    fileName: string,
    { failed = 'Something went wrong!', tellsReason = true, isNumbered }: Options = {},
  ) => {
    let isGiven = false;
    await run(async () => {
      try {
        const { status, data, message } = (await ask()).data;
        isGiven = status === true && !!data;
        if (isGiven) void DownloadAndShare({ data: data as string, fileName, isNumbered });
        else if (tellsReason) tell(message || failed);
      } catch {
        tell(failed);
      }
    });
    return isGiven;
  };
}
