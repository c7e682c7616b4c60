/*
 * Combines four requests about one policy: its payment details, finances, electronic transfer and
 * payment progress. Each block names the requests it depends on, so blocks that share an answer
 * reuse it instead of asking again. The finances can be marked as down, by the answer itself or by
 * a failed request, and the page then replaces the user's payment details with a notice.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import {
  type EftInfo,
  eftInformation,
  financialInfo,
  payInformation,
  paymentInfoGraphy,
} from '@/services/requests/customerPortal';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useLocalization } from '@/state/LocalizationProvider';
import { RequestBlock, RequestsState, RowsPlaceholder } from '@/ui/feedback/RequestSection';
import { Skeleton } from '@/ui/feedback/Skeleton';
import { BottomInset } from '@/ui/pages/BottomInset';
import { EftInformation } from './components/EftInformation';
import { InfoGrap } from './components/InfoGrap';
import { LearnMore } from './components/LearnMore';
import { PaymentLeadger } from './components/PaymentLeadger';
import { PaymentMode } from './components/PaymentMode';
import { UserPaymentInfo } from './components/UserPaymentInfo';
import { UserPaymentInfoDown } from './components/UserPaymentInfoDown';
import { EftDateFormate, formatMoney } from './portalFormats';
import { EFT_data } from './rowTables';

function eftRows(eft: EftInfo, translate: ReturnType<typeof useLocalization>['translate']) {
  // The spread comes first so that the formatted fields replace the raw ones. Any status other
  // than `Y`, including a missing one, reads as inactive, and a missing amount is formatted as 0.
  const shown = {
    ...eft,
    status: eft.status === 'Y' ? 'Active' : 'Inactive',
    amount: formatMoney(eft.amount || 0),
    date: EftDateFormate(eft.date),
  };
  return EFT_data.map(({ id, label, field }) => ({
    id,
    label: translate('customerportal', label),
    value: shown[field] ?? '',
  }));
}

/** A policy's payments, value and debts. A response without a record counts as an empty record. */
export function PaymentInfo({ policyNumber }: { policyNumber: string }) {
  const { translate } = useLocalization();
  // Handed to `EftInformation`, which sits inside this scroll view and so has no other access to
  // it.
  const page = useRef<ScrollView>(null);
  const info = useQuietLoad(policyNumber, async () => (await payInformation(policyNumber)).data.data ?? {});
  const finances = useQuietLoad(policyNumber, async () => {
    // A missing flag counts as not down.
    const { isLifeLineDown: isDown = false, data } = (await financialInfo(policyNumber)).data;
    // `detail` is an object in every case. When the service is down, any record sent along is
    // dropped: a true flag with data gives `{ isDown: true, detail: {} }`.
    return { isDown, detail: (!isDown && data) || {} };
  });
  // Here a missing record stays null, unlike in the other requests, and leads to an empty list of
  // rows. An empty object would be truthy and produce rows claiming an inactive transfer with an
  // amount of 0.
  const eft = useQuietLoad(policyNumber, async () => (await eftInformation(policyNumber)).data.data ?? null);
  const progress = useQuietLoad(policyNumber, async () => (await paymentInfoGraphy(policyNumber)).data.data ?? {});

  const paymentData = info.data;
  // Once there is an answer its own flag counts, and `??` lets a false one stand. Without an
  // answer, a failed request is treated as down and a pending one is not.
  const isDown = finances.data?.isDown ?? finances.hasFailed;
  // Undefined while the request is pending or if it failed without an answer, so the ledger can be
  // drawn without financial details.
  const detail = finances.data?.detail;
  // After the finances fail, the ledger block lists `info` alone, so it no longer depends on the
  // failed request and is told that the service is down. Always listing both would tie the ledger
  // to an answer that did not come.
  return (
    <ScrollView ref={page} contentContainerStyle={styles.page}>
      <View style={styles.rows}>
        <RequestBlock requests={[info, progress]} placeholder={<ChartPlaceholder />}>
          <InfoGrap paymentData={paymentData} infoGraphData={progress.data} />
        </RequestBlock>
        <RequestBlock requests={[info]}>
          <PaymentMode paymentData={paymentData} />
        </RequestBlock>
        <RequestBlock requests={finances.hasFailed ? [info] : [info, finances]}>
          <PaymentLeadger paymentData={paymentData} financialDetails={detail} showLifelineDownModal={isDown} />
        </RequestBlock>
        <RequestBlock requests={[info, finances]}>
          {isDown ? (
            <>
              <UserPaymentInfoDown />
              <LearnMore />
            </>
          ) : (
            <UserPaymentInfo paymentData={paymentData} financialDetails={detail} />
          )}
        </RequestBlock>
      </View>
      <RequestBlock requests={[eft]}>
        <EftInformation scrollRef={page} data={eft.data ? eftRows(eft.data, translate) : []} />
      </RequestBlock>
      <RequestsState requests={[info, finances, eft, progress]} />
      <BottomInset />
    </ScrollView>
  );
}

const ChartPlaceholder = () => (
  <>
    <Skeleton style={styles.chart} />
    <RowsPlaceholder />
  </>
);

/**
 * The chart's radius is half its width and height, 100 of 200, which makes the placeholder a
 * circle. Change the three together.
 */
const styles = StyleSheet.create({
  page: { paddingVertical: 16 },
  rows: { paddingHorizontal: 16 },
  chart: { alignSelf: 'center', width: 200, height: 200, borderRadius: 100 },
});
