import dayjs from 'dayjs';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { MONTH_FIRST } from '@/base/dates';
import { fontStyles } from '@/base/theme/theme';
import type { PolicyTransaction } from '@/services/requests/customerPortal';
import { useSetLoading } from '@/state/LoaderProvider';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { InputDateSelector } from '@/ui/fields/InputDateSelector/InputDateSelector';
import { FontedText } from '@/ui/text/FontedText';
import { type FilterOption, filterTransactions, handleUniqueList } from '../filterTransactions';
import { CustomCheckboxList } from './CustomCheckboxList';

/** Owned by the list's screen, so that it survives closing the sheet. Dates are "MM/DD/YYYY". */
export type FilterBundle = {
  transactionData?: PolicyTransaction[];
  setTransactionFilterData: (shown: PolicyTransaction[] | undefined) => void;
  methodSelected: FilterOption[];
  setMethodSelected: (selected: FilterOption[]) => void;
  typeSelected: FilterOption[];
  setTypeSelected: (selected: FilterOption[]) => void;
  getFromDate?: string;
  getToDate?: string;
  setFromDate: (date: string | undefined) => void;
  setToDate: (date: string | undefined) => void;
};

/** The minimum width of a field that shows a whole date. */
const WHOLE_DATE = 140;

/** Filters the payments. The date fields start at today, but do not filter until the user sets them. */
export function TransactionFilter({ data, close }: { data: FilterBundle; close: () => void }) {
  const { translate } = useLocalization();
  const setLoading = useSetLoading();
  const { fontScale } = useWindowDimensions();
  const { transactionData, getFromDate, getToDate, methodSelected, typeSelected } = data;
  const today = dayjs().format(MONTH_FIRST);

  function show(transactions: PolicyTransaction[] | undefined) {
    data.setTransactionFilterData(transactions);
    setLoading(false);
    close();
  }
  const handleFilterData = () =>
    show(filterTransactions(transactionData, getFromDate, getToDate, methodSelected, typeSelected));
  function resetFilterData() {
    data.setMethodSelected([]);
    data.setTypeSelected([]);
    data.setFromDate(undefined);
    data.setToDate(undefined);
    show(transactionData);
  }

  const heading = (key: 'filter_date_range' | 'filter_payment_method' | 'filter_payment_type') => (
    <FontedText role="heading" text={translate('customerportal', key)} style={styles.heading} />
  );
  const dateField = (
    key: 'filter_from_date' | 'filter_to_date',
    date: string | undefined,
    change: FilterBundle['setToDate'],
  ) => (
    <View style={{ flexGrow: 1, flexBasis: WHOLE_DATE * fontScale }}>
      <InputDateSelector
        label={translate('customerportal', key)}
        modalLabel="Select a Date"
        modalHeight="auto"
        value={date ?? today}
        onChange={change}
      />
    </View>
  );
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        {heading('filter_date_range')}
        <View style={[styles.row, styles.dates]}>
          {dateField('filter_from_date', getFromDate, data.setFromDate)}
          {dateField('filter_to_date', getToDate, data.setToDate)}
        </View>
        {heading('filter_payment_method')}
        <CustomCheckboxList
          optionsList={handleUniqueList(transactionData, 'paymentMethod')}
          selected={methodSelected}
          setSelected={data.setMethodSelected}
        />
        {heading('filter_payment_type')}
        <CustomCheckboxList
          optionsList={handleUniqueList(transactionData, 'paymentType')}
          selected={typeSelected}
          setSelected={data.setTypeSelected}
        />
      </ScrollView>
      <View style={[styles.row, styles.buttons]}>
        <OrvantaButton
          variant="secondary"
          text={translate('customerportal', 'filter_clear_all_button')}
          onPress={resetFilterData}
          style={styles.half}
        />
        <OrvantaButton
          text={translate('customerportal', 'filter_apply_button')}
          onPress={handleFilterData}
          style={styles.half}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: 16, paddingBottom: 16 },
  heading: { ...fontStyles.h4, marginTop: 20, marginBottom: 8 },
  row: { flexDirection: 'row', gap: 12 },
  dates: { flexWrap: 'wrap' },
  half: { flex: 1 },
  buttons: { paddingHorizontal: 16, paddingVertical: 12 },
});
