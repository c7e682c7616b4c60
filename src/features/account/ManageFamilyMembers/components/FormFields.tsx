import { type ComponentProps, useState } from 'react';
import { type Control, useController } from 'react-hook-form';
import { mergeFeetAndInches } from '@/base/height';
import { translateComputed, useLocalization } from '@/state/LocalizationProvider';
import { CustomDropdown } from '@/ui/choices/CustomDropdown';
import { HeightFields } from '@/ui/fields/HeightFields';
import { Input } from '@/ui/fields/Input/Input';
import { InputDateSelector } from '@/ui/fields/InputDateSelector/InputDateSelector';
import { type FamilyMemberFormValues, GENDERS, OTHER, RELATIONSHIPS } from '../formValues';

// Each field subscribes to its own value, so that typing does not re-render the others.

type Form = { control: Control<FamilyMemberFormValues> };

function useField<Name extends keyof FamilyMemberFormValues>(control: Form['control'], name: Name) {
  const { field, fieldState } = useController({ control, name });
  const errorMessage = fieldState.error?.message;
  return { value: field.value, change: field.onChange, isError: fieldState.invalid, errorMessage };
}

type TextProps = Form &
  Pick<ComponentProps<typeof Input>, 'keyboardType' | 'maxLength' | 'autoCapitalize'> & {
    name: 'firstName' | 'lastName' | 'weight';
    label: string;
    /** Transforms the typed text. */
    taken?: (text: string) => string;
  };

export function TextEntry({ control, name, taken = (text) => text, ...input }: TextProps) {
  const { change, ...field } = useField(control, name);
  return <Input {...input} {...field} onChangeText={(text) => change(taken(text))} />;
}

type BirthDateProps = Form & { stored?: string };

export function BirthDateEntry({ control, stored }: BirthDateProps) {
  const { translate } = useLocalization();
  const { change, ...field } = useField(control, 'dob');
  return (
    <InputDateSelector
      {...field}
      label={translate('managefamilymembers', 'updatefamilydetails_dob')}
      originalValue={stored}
      maximumDate={new Date()}
      onChange={change}
    />
  );
}

type RelationshipProps = Form & { stored?: string | null };

/** `stored` is the user's free-text relationship. */
export function RelationshipEntry({ control, stored }: RelationshipProps) {
  const { translate } = useLocalization();
  const { value, change, errorMessage } = useField(control, 'relationship');
  const [description, setDescription] = useState(stored ?? '');
  return (
    <CustomDropdown
      label={translate('managefamilymembers', 'updatefamilydetails_relationship')}
      data={RELATIONSHIPS.map((option) => ({
        value: option,
        label: translateComputed(translate, 'profile', option.toLowerCase()),
      }))}
      defaultValue={value}
      onSelect={change}
      errMsg={errorMessage}
      captureAdditionalInformationOption={OTHER}
      showAdditionalInformationField
      additionalFieldLabel="Describe Relationship"
      additionalFieldValue={description}
      onAdditionalFieldValueChange={setDescription}
      maxSize={15}
    />
  );
}

export function GenderEntry({ control }: Form) {
  const { translate } = useLocalization();
  const { value, change, errorMessage } = useField(control, 'gender');
  return (
    <CustomDropdown
      label={translate('managefamilymembers', 'updatefamilydetails_gender')}
      data={GENDERS.map((option) => ({
        value: option,
        label: translateComputed(translate, 'profile', `label_${option.toLowerCase()}`),
      }))}
      defaultValue={value}
      onSelect={change}
      errMsg={errorMessage}
    />
  );
}

/** Feet and inches; the height that is saved follows once both are chosen. */
export function HeightEntry({ control }: Form) {
  const feet = useField(control, 'feet');
  const inch = useField(control, 'inch');
  const height = useField(control, 'height');
  function choose(nextFeet: string, nextInch: string) {
    if (nextFeet !== feet.value) feet.change(nextFeet);
    if (nextInch !== inch.value) inch.change(nextInch);
    if (nextFeet && nextInch) height.change(mergeFeetAndInches(nextFeet, nextInch));
  }
  return (
    <HeightFields
      feet={feet.value}
      inch={inch.value}
      onChangeFeet={(next) => choose(next, inch.value)}
      onChangeInch={(next) => choose(feet.value, next)}
      feetError={height.errorMessage}
    />
  );
}
