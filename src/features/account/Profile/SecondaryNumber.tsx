/*
 * Hands the editor its profile texts and a limit of 12 characters, which fits ten digits and two
 * spaces, as in "1711 555 666". An empty result returns to the main page without saving.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { NumberEditor } from './components/NumberEditor';
import type { EditorProps } from './profileTypes';

export function SecondaryNumber({
  value,
  rules,
  showMainPage,
  onSaveSecondaryNumber,
}: EditorProps<'onSaveSecondaryNumber'>) {
  const { translate } = useLocalization();
  return (
    <NumberEditor
      title={translate('profile', 'secondary_no_title')}
      label={translate('profile', 'secondary_no_placeholder')}
      value={value}
      rule={rules}
      maxLength={12}
      showMainPage={showMainPage}
      onSave={(number) => (number ? onSaveSecondaryNumber(number) : showMainPage())}
    />
  );
}
