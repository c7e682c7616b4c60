/*
 * Edits both parts of the name on one page. Each part has its own field and rule, and the button
 * and the keyboard's submit key on the last name run the same save, which reports nothing until
 * both parts pass.
 */
import { useLocalization } from '@/state/LocalizationProvider';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { EditorPage } from './components/EditorPage';
import { type FieldRule, problemOf } from './profileRules';
import type { ProfileCallbacks } from './profileTypes';

/**
 * Lets the stored texts and their rules share one shape, so each field finds its rule under the
 * same path.
 */
type Name<Part> = { name: { first: Part; last: Part } };
type Props = Pick<ProfileCallbacks, 'showMainPage' | 'onSaveName'> & {
  fieldValue: Name<string>;
  rules: Name<FieldRule>;
};

export function UpdateName({ fieldValue, rules, showMainPage, onSaveName }: Props) {
  const { translate } = useLocalization();
  const first = useField((text) => problemOf(text, rules.name.first), { initial: fieldValue.name.first });
  const last = useField((text) => problemOf(text, rules.name.last), { initial: fieldValue.name.last });
  function save() {
    const areRight = [first.check(), last.check()]; // checks both, so that each shows its error
    // A last name of only spaces is reported as null, so "Karim" and "  " give { firstName:
    // 'Karim', lastName: null }.
    if (areRight.every(Boolean))
      onSaveName({ firstName: first.value, lastName: last.value.trim() ? last.value : null });
  }
  return (
    <EditorPage title={translate('profile', 'header_update_name')} showMainPage={showMainPage} onSave={save}>
      <Input
        {...first.field}
        label={translate('profile', 'label_first_name')}
        autoCapitalize="words"
        autoComplete="given-name"
      />
      <Input
        {...last.field}
        label={translate('profile', 'label_last_name_optional')}
        autoCapitalize="words"
        autoComplete="family-name"
        onSubmitEditing={save}
      />
    </EditorPage>
  );
}
