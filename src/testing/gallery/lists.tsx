/*
 * Shows the two kinds of dropdown with short and long lists, an error and a disabled state. They
 * differ in what they hand back: the modal input reports a whole option, while CustomDropdown is
 * kept here as a plain string.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';
import { CustomDropdown } from '@/ui/choices/CustomDropdown';
import { InputDropdownModal } from '@/ui/choices/InputDropdownModal/InputDropdownModal';
import type { DropdownOption } from '@/ui/choices/InputDropdownModal/OptionList';

/**
 * Each word is both value and label. "Other" has to stay in this list, because the relationship
 * dropdown names it as the option that asks for additional information.
 */
const relations = ['Father', 'Mother', 'Spouse', 'Son', 'Daughter', 'Other'].map((value) => ({ value, label: value }));
/**
 * Thirty rows, from "0 ft" to "29 ft", make a list long enough to scroll. Index and value agree,
 * so feet[5] is the option with value "5" and label "5 ft".
 */
const feet = Array.from({ length: 30 }, (_, index) => ({ value: `${index}`, label: `${index} ft` }));

export default function Lists() {
  const { translate } = useLocalization();
  const [relation, setRelation] = useState('');
  // Text of the additional field, kept apart from the chosen relation so that neither overwrites
  // the other.
  const [words, setWords] = useState('');
  const [option, setOption] = useState<DropdownOption>();
  const label = translate('managefamilymembers', 'updatefamilydetails_firstname');
  return (
    <ScrollView contentContainerStyle={{ padding: 16, paddingTop: 40, gap: 16 }}>
      <InputDropdownModal
        label="Tested before or after a meal?"
        data={relations}
        value={option}
        onChangeOption={setOption}
      />
      <InputDropdownModal label={label} data={feet} height="58%" isError errorMessage="This field is required" />
      <InputDropdownModal label={label} data={feet} value={feet[5]} isDisabled />
      <CustomDropdown
        label="Relationship"
        data={relations}
        defaultValue={relation}
        onSelect={setRelation}
        captureAdditionalInformationOption="Other"
        showAdditionalInformationField
        additionalFieldLabel="Describe Relationship"
        additionalFieldValue={words}
        onAdditionalFieldValueChange={setWords}
        maxSize={15}
      />
      <CustomDropdown label={label} errMsg="This field is required" />
    </ScrollView>
  );
}
