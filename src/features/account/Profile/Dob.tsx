import { dayFirstToMonthFirst } from '@/base/dates';
import { useLocalization } from '@/state/LocalizationProvider';
import { InputDateSelector } from '@/ui/fields/InputDateSelector/InputDateSelector';
import { useField } from '@/ui/fields/useField';
import { EditorPage } from './components/EditorPage';
import { problemOf } from './profileRules';
import type { EditorProps } from './profileTypes';

export function Dob({ value, rules, showMainPage, onSaveDob }: EditorProps<'onSaveDob'>) {
  const { translate } = useLocalization();
  const stored = dayFirstToMonthFirst(value);
  const { field, check, typed } = useField((date) => problemOf(date, rules), { initial: stored });
  const { onChangeText, onBlur: _, ...shown } = field;
  return (
    <EditorPage
      title={translate('profile', 'dob_title')}
      showMainPage={showMainPage}
      onSave={() => {
        if (check() && typed) onSaveDob(typed);
      }}
    >
      <InputDateSelector
        {...shown}
        // An incomplete date arrives as an empty string.
        errorMessage={typed === '' ? rules.validate?.message : shown.errorMessage}
        label={translate('profile', 'label_dob')}
        originalValue={stored}
        maximumDate={new Date()}
        autoFocusDatePicker
        onChange={onChangeText}
      />
    </EditorPage>
  );
}
