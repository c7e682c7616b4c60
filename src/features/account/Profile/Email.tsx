import { useLocalization } from '@/state/LocalizationProvider';
import { TextEditor } from './components/TextEditor';
import type { EditorProps } from './profileTypes';

/** Keyboards add a space after a suggested e-mail address. */
const trimmed = (address: string) => address.trim();

export function Email({ value, rules, showMainPage, onSaveEmail }: EditorProps<'onSaveEmail'>) {
  const { translate } = useLocalization();
  return (
    <TextEditor
      title={translate('profile', 'header_update_email')}
      label={translate('profile', 'label_email')}
      value={value}
      rule={rules}
      autoComplete="email"
      showMainPage={showMainPage}
      tested={trimmed}
      onSave={(address) => onSaveEmail(trimmed(address))}
    />
  );
}
