import { useLocalization } from '@/state/LocalizationProvider';
import { NumberEditor } from './components/NumberEditor';
import type { EditorProps } from './profileTypes';

/** No row opens it: the number is the one that the account was registered with. */
export function PrimaryNumber({ value, rules, showMainPage, onSavePrimaryNumber }: EditorProps<'onSavePrimaryNumber'>) {
  const { translate } = useLocalization();
  return (
    <NumberEditor
      title={translate('profile', 'primary_no_title')}
      label={translate('profile', 'primary_no_placeholder')}
      value={value}
      rule={rules}
      showMainPage={showMainPage}
      onSave={onSavePrimaryNumber}
    />
  );
}
