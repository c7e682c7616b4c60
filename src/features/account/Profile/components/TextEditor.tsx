import type { ComponentProps } from 'react';
import { Input } from '@/ui/fields/Input/Input';
import { useField } from '@/ui/fields/useField';
import { type FieldRule, problemOf } from '../profileRules';
import { EditorPage } from './EditorPage';

type Props = Pick<ComponentProps<typeof Input>, 'prefixText' | 'keyboardType' | 'maxLength' | 'autoComplete'> & {
  title: string;
  label: string;
  value: string;
  rule: FieldRule;
  showMainPage: () => void;
  onSave: (text: string) => void;
  /** Transforms the typed text, given the text shown before. */
  typed?: (next: string, shown: string) => string;
  /** Converts the text to the format that the rule validates. */
  tested?: (text: string) => string;
};

const asIs = (text: string) => text;

/** The editor for a text field. */
export function TextEditor({ title, value, rule, showMainPage, onSave, typed = asIs, tested = asIs, ...input }: Props) {
  const { field, check, ...entry } = useField((text) => problemOf(tested(text), rule), { initial: value });
  const save = () => {
    if (check()) onSave(entry.value.trim() ? entry.value : ''); // the rule also treats whitespace as empty
  };
  return (
    <EditorPage title={title} showMainPage={showMainPage} onSave={save}>
      <Input
        {...input}
        {...field}
        autoCorrect={false} // autocorrect would alter e-mail addresses and codes
        onChangeText={(next) => field.onChangeText(typed(next, entry.value))}
        onSubmitEditing={save}
      />
    </EditorPage>
  );
}
