/*
 * Lets the user pick a year and download the premium certificate of a policy for it. The policy
 * number comes from the route or from storage, and Certificates loads the years for that number. A
 * download passes through certificate(), which turns an explained refusal into an ordinary
 * response, and then through the shared document hook. Once that reports the document as opened,
 * the rating prompt is scheduled in a way that depends on the platform.
 */
import type { StaticScreenProps } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { TnpsModalView } from '@/features/engagement/TnpsView/TnpsModalView';
import { useDocument } from '@/features/shared/Documents/useDocument';
import { onAppActive } from '@/platform/app';
import { device } from '@/platform/device';
import { responseOf } from '@/services/failure';
import {
  type PremiumCertificateYear,
  premiumCertificateInformation,
  premiumCertificateYearDetails,
  refusal,
} from '@/services/requests/customerPortal';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { goBack } from '@/state/navigation';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { PeriodPage } from './components/PeriodPage';
import { storedPolicy } from './useSelectedPolicy';

/** An error response may carry a reason, like a response without a document. */
async function certificate(policyNumber: string, year: PremiumCertificateYear) {
  try {
    return await premiumCertificateInformation(policyNumber, year);
  } catch (failure) {
    // A failure with a message in its body is returned in the shape of a response with a false
    // status, so the reason reaches save(). A failure without one, such as a lost connection, has
    // nothing to explain and is thrown on.
    const { message } = refusal.read(responseOf<unknown>(failure)?.data);
    if (!message) throw failure;
    return { data: { status: false, message } };
  }
}

/** Without a policy parameter (its record may not have loaded yet), the screen uses the policy selected last. */
export default function PremiumCertificate({ route }: StaticScreenProps<{ policyNumber?: string } | undefined>) {
  const given = route.params?.policyNumber;
  // Stays empty until storage has answered, and also if no policy was stored.
  const [stored, setStored] = useState('');
  useEffect(() => {
    if (!given) void storedPolicy().then((policy) => setStored(policy?.policyNumber ?? ''));
  }, [given]);
  const policyNumber = given || stored;
  // When the stored number arrives, the key changes from an empty string to that number.
  // Certificates is mounted anew and starts at the first year.
  return <Certificates key={policyNumber} policyNumber={policyNumber} />;
}

function Certificates({ policyNumber }: { policyNumber: string }) {
  const { translate } = useLocalization();
  const save = useDocument();
  const askForRating = useRatingAfterReading();
  const [selected, select] = useState(0);
  const years = useQuietLoad(
    policyNumber || undefined,
    async () => (await premiumCertificateYearDetails(policyNumber)).data.data ?? [],
  );
  // Undefined while the years load, after a failure and for an empty list. The download button is
  // disabled in these cases.
  const year = years.data?.[selected];

  async function handleDownloadCertificate() {
    if (!year) return;
    // The rating is requested only if save() resolves to a truthy value, so a refused or failed
    // download doesn't lead to the prompt.
    const isOpened = await save(() => certificate(policyNumber, year), `Premium_Certificate-${policyNumber}`);
    if (isOpened) askForRating();
  }
  // The list state covers loading, failure and an empty list. Without a policy number it shows the
  // empty state, not an endless loading one.
  return (
    <>
      <PeriodPage
        title={translate('customerportal', 'premium_certificate_title')}
        onPressBack={goBack}
        periods={(years.data ?? []).map(({ title, fromDate, toDate }) => title || `${fromDate} - ${toDate}`)}
        selected={selected}
        onSelect={select}
        savesPaper
        downloadText={translate('customerportal', 'download_certificate_button')}
        onPressDownload={handleDownloadCertificate}
        isDisabled={!year}
      >
        {!years.data?.length && (
          <ListState
            isLoading={!!policyNumber && !years.data && !years.hasFailed}
            hasFailed={years.hasFailed}
            onRetry={years.reload}
          />
        )}
      </PeriodPage>
      <TnpsModalView />
    </>
  );
}

/** On Android the document opens in another app: the rating waits for the user's return. */
function useRatingAfterReading() {
  const { setTnpsPopup } = useTnpsPopup();
  // Set by a download on Android and read by the listener below. A ref lets the listener see the
  // current value without subscribing again.
  const isDue = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(
    () =>
      onAppActive((isActive) => {
        if (!isActive || !isDue.current) return;
        // Cleared before the prompt is set, so one download leads to one prompt and later returns
        // to the app do nothing.
        isDue.current = false;
        setTnpsPopup('PREMIUM_CERTIFICATE');
      }),
    [setTnpsPopup],
  );
  // Stops a pending iOS prompt from appearing after the user has left the screen.
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    // On iOS the prompt follows after 1000 ms, without waiting for the app to become active again.
    if (device.os === 'ios') timer.current = setTimeout(() => setTnpsPopup('PREMIUM_CERTIFICATE'), 1000);
    else isDue.current = true;
  };
}
