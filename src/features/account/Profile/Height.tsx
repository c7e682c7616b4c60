import { convertFractionalFeet, mergeFeetAndInches } from '@/base/height';
import { useLocalization } from '@/state/LocalizationProvider';
import { HeightFields } from '@/ui/fields/HeightFields';
import { useField } from '@/ui/fields/useField';
import { EditorPage } from './components/EditorPage';
import type { EditorProps } from './profileTypes';

type Props = Omit<EditorProps<'onSaveHeight'>, 'rules'>;

export function Height({ value, showMainPage, onSaveHeight }: Props) {
  const { translate } = useLocalization();
  const stored = value ? convertFractionalFeet(value) : undefined;
  const missing = (choice: string) => (choice ? undefined : translate('profile', 'field_error'));
  const feet = useField(missing, { initial: `${stored?.feet ?? ''}` });
  const inch = useField(missing, { initial: `${stored?.inches ?? ''}` });
  function save() {
    const areChosen = [feet.check(), inch.check()]; // checks both, so that each shows its error
    if (areChosen.every(Boolean)) onSaveHeight(mergeFeetAndInches(feet.value, inch.value));
  }
  return (
    <EditorPage title={translate('profile', 'text_update_height')} showMainPage={showMainPage} onSave={save}>
      <HeightFields
        feet={feet.value}
        inch={inch.value}
        onChangeFeet={feet.field.onChangeText}
        onChangeInch={inch.field.onChangeText}
        feetError={feet.field.isError ? feet.field.errorMessage : undefined}
        inchError={inch.field.isError ? inch.field.errorMessage : undefined}
      />
    </EditorPage>
  );
}
