/*
 * Lists the payments of a policy and saves a receipt for one of them or a statement for the chosen
 * filter. The payments are loaded once per policy number, and the filter sheet works on that list
 * and writes its result back through the setters it is given. This component owns the filter's
 * choices, so they outlast the closing of the sheet and also shape the statement. Opening the
 * sheet suppresses the rating prompt and closing it allows the prompt again.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { monthFirstToDayFirst } from '@/base/dates';
import { useDocument } from '@/features/shared/Documents/useDocument';
import {
  getEReceiptPdf,
  getPolicyStatement,
  type PolicyTransaction,
  transactionHistory,
} from '@/services/requests/customerPortal';
import { useQuietLoad } from '@/state/hooks/useLoad';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useLocalization } from '@/state/LocalizationProvider';
import { useTnpsPopup } from '@/state/TnpsPopupProvider';
import { ListState } from '@/ui/feedback/ListState/ListState';
import { PagePlaceholder } from '@/ui/feedback/RequestSection';
import { BottomInset } from '@/ui/pages/BottomInset';
import { longList } from '@/ui/pages/longList';
import { CustomerModal } from './CustomerModal';
import { Transaction } from './components/Transaction';
import { TransactionBar } from './components/TransactionBar';
import type { FilterOption } from './filterTransactions';

const noMatch = { en: 'No payment fits the filter', bd: 'এই ফিল্টারে কোনো পেমেন্ট নেই' };

/** The service expects one empty string when nothing is selected. */
const valuesOf = (chosen: FilterOption[]) => (chosen.length ? chosen.map(({ value }) => value) : ['']);
/**
 * The index keeps the keys unique when a receipt number repeats or is missing: two payments with
 * receipt 7 get the keys "7 0" and "7 1".
 */
const keyExtractor = ({ receiptNumber }: PolicyTransaction, index: number) => `${receiptNumber} ${index}`;

/** The payments for a policy, with their receipts and a statement of them. */
export function TranscationHistory({ policyNumber }: { policyNumber: string }) {
  const { translate } = useLocalization();
  const noMatchText = useOwnTexts(noMatch);
  const { showTnpsPopup } = useTnpsPopup();
  const save = useDocument();
  // A response without a list counts as an empty list. Undefined is thus left for loading and
  // failure, which the empty state below relies on.
  const payments = useQuietLoad(policyNumber, async () => (await transactionHistory(policyNumber)).data.data ?? []);

  const [isFiltering, setFiltering] = useState(false);
  // Undefined means that no filter is applied and all payments are shown. An empty array means
  // that a filter matched nothing, and it must not fall back to the full list.
  const [filtered, setFiltered] = useState<PolicyTransaction[]>();
  const [methods, setMethods] = useState<FilterOption[]>([]);
  const [types, setTypes] = useState<FilterOption[]>([]);
  const [from, setFrom] = useState<string>();
  const [to, setTo] = useState<string>();
  // Also handed to the sheet as its setter, so closing it from inside restores the rating prompt
  // too.
  function showFilter(isShown: boolean) {
    setFiltering(isShown);
    showTnpsPopup(!isShown); // no rating prompt over the sheet
  }

  // The service selects the payments for the statement from these criteria; the rows on the screen
  // are not sent. The dates are converted only here, and the state keeps them as the filter sheet
  // set them.
  const downloadStatement = () =>
    save(
      () =>
        getPolicyStatement({
          policyNumber,
          fromDate: monthFirstToDayFirst(from),
          toDate: monthFirstToDayFirst(to),
          paymentMethods: valuesOf(methods),
          paymentTypes: valuesOf(types),
        }),
      `Policy_Statement-${policyNumber}`,
    );
  const downloadReceipt = (receiptNumber: string) =>
    void save(() => getEReceiptPdf(policyNumber, receiptNumber), `E-Receipt-${receiptNumber}`);

  const { data, hasFailed, reload } = payments;
  // The badge counts methods and types but not dates: two methods and one type give 3. An empty
  // list has four cases: a failure offers a retry, loading shows the placeholder, a policy without
  // payments gets the default text, and a filter without matches gets its own text.
  return (
    <View style={styles.page}>
      <TransactionBar
        choices={methods.length + types.length}
        onPressFilter={() => showFilter(true)}
        onPressDownload={downloadStatement}
      />
      <FlatList
        {...longList}
        data={filtered ?? data}
        keyExtractor={keyExtractor}
        renderItem={({ item }) => <Transaction payment={item} onPressReceipt={downloadReceipt} />}
        ListFooterComponent={BottomInset}
        ListEmptyComponent={
          data || hasFailed ? (
            <ListState hasFailed={!data} onRetry={reload} title={data?.length ? noMatchText : undefined} />
          ) : (
            <PagePlaceholder />
          )
        }
      />
      <CustomerModal
        isVisible={isFiltering}
        title="Filter"
        mode="Filter"
        name={translate('customerportal', 'filter_title')}
        height="95%"
        setShowPopup={showFilter}
        data={{
          transactionData: data,
          setTransactionFilterData: setFiltered,
          methodSelected: methods,
          setMethodSelected: setMethods,
          typeSelected: types,
          setTypeSelected: setTypes,
          getFromDate: from,
          getToDate: to,
          setFromDate: setFrom,
          setToDate: setTo,
        }}
      />
    </View>
  );
}

/**
 * The list needs a parent of limited height to scroll and to render only the rows near the screen.
 */
const styles = StyleSheet.create({ page: { flex: 1 } });
