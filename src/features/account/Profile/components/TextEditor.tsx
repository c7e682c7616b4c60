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
  /** What becomes of the text as typed after the one on view. */
  typed?: (next: string, shown: string) => string;
  /** The form that the rule knows. */
  tested?: (text: string) => string;
};

const asIs = (text: string) => text;

/** The page of a field that is typed. */
export function TextEditor({ title, value, rule, showMainPage, onSave, typed = asIs, tested = asIs, ...input }: Props) {
  const { field, check, ...entry } = useField((text) => problemOf(tested(text), rule), { initial: value });
  const save = () => {
    if (check()) onSave(entry.value.trim() ? entry.value : ''); // the rule takes blanks for empty too
  };
  return (
    <EditorPage title={title} showMainPage={showMainPage} onSave={save}>
      <Input
        {...input}
        {...field}
        autoCorrect={false} // the keyboard knows neither addresses nor codes
        onChangeText={(next) => field.onChangeText(typed(next, entry.value))}
        onSubmitEditing={save}
      />
    </EditorPage>
  );
}
