/*
 * Edits the weight as text of up to 10 characters, typed on a number pad. Saving an empty field
 * goes back to the main page without calling onSaveWeight, so it does not clear a stored weight.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { TextEditor } from './components/TextEditor';
import type { EditorProps } from './profileTypes';

export function Weight({ value, rules, showMainPage, onSaveWeight }: EditorProps<'onSaveWeight'>) {
  const { translate } = useLocalization();
  return (
    <TextEditor
      title={translate('profile', 'header_update_weight')}
      label={translate('profile', 'placeholder_weight')}
      value={value}
      rule={rules}
      keyboardType="number-pad"
      maxLength={10}
      showMainPage={showMainPage}
      onSave={(text) => (text ? onSaveWeight(text) : showMainPage())}
    />
  );
}
