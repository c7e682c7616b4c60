import type { ComponentProps } from 'react';
import { type Control, type FieldValues, type Path, useController } from 'react-hook-form';
import { InputV2 } from '@/ui/fields/InputV2';
import { CustomDropdownV2 } from '../CustomDropdownV2';
import { UploadField } from './UploadField';

// Each field re-renders on its own, so typing in one does not re-render the others.

type Entry<Values extends FieldValues> = { control: Control<Values>; name: Path<Values> };

export function TextEntry<Values extends FieldValues>({
  control,
  name,
  ...input
}: Entry<Values> & ComponentProps<typeof InputV2>) {
  const { field, fieldState } = useController({ control, name });
  return (
    <InputV2
      {...input}
      value={field.value ?? ''}
      onChangeText={field.onChange}
      isError={fieldState.invalid}
      errorMessage={fieldState.error?.message}
    />
  );
}

export function ChoiceEntry<Values extends FieldValues>({
  control,
  name,
  onSelect,
  ...list
}: Entry<Values> & ComponentProps<typeof CustomDropdownV2>) {
  const { field, fieldState } = useController({ control, name });
  return (
    <CustomDropdownV2
      {...list}
      defaultValue={field.value}
      errMsg={fieldState.error?.message}
      onSelect={(value) => {
        field.onChange(value);
        onSelect?.(value);
      }}
    />
  );
}

export function UploadEntry<Values extends FieldValues>({
  control,
  name,
  ...upload
}: Entry<Values> & Omit<ComponentProps<typeof UploadField>, 'files' | 'onChange'>) {
  const { field } = useController({ control, name });
  return <UploadField {...upload} files={field.value} onChange={field.onChange} />;
}
