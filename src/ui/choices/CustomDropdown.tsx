/*
 * Combines a select box with a sheet of options and, for one special option, a free-text field.
 * `choice` holds two strings: `selected` marks the row in the list and `shown` is what the box
 * displays. Choosing an ordinary option reports it and closes the sheet, while the special one
 * keeps the sheet open until the words are confirmed or the sheet is closed. The words themselves
 * live with the caller.
 */
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Input } from '@/ui/fields/Input/Input';
import { Modal } from '@/ui/sheets/Modal';
import { useWords } from '@/ui/text/words';
import { type DropdownOption, OptionList } from './InputDropdownModal/OptionList';
import { SelectBox } from './InputDropdownModal/SelectBox';

export type CustomDropdownProps = {
  label?: string;
  data?: DropdownOption[];
  onSelect?: (value: string) => void;
  /** An option's value, optionally followed by a colon and free text. */
  defaultValue?: string | null;
  errMsg?: string;
  /** The option that asks for free text; case-insensitive. */
  captureAdditionalInformationOption?: string;
  /**
   * Needed together with `captureAdditionalInformationOption`; with just one of them the special
   * option behaves like the others.
   */
  showAdditionalInformationField?: boolean;
  additionalFieldLabel?: string;
  additionalFieldValue?: string;
  onAdditionalFieldValueChange?: (text: string) => void;
  /**
   * Limits the typed words, not the combined string with the option in front.
   */
  maxSize?: number;
  boxStyle?: StyleProp<ViewStyle>;
};

/** A dropdown in which one option can ask for free text: "Other: cousin". */
export function CustomDropdown({
  label = '',
  data = [{ value: 'option1', label: 'Option 1' }],
  onSelect,
  defaultValue,
  errMsg = '',
  captureAdditionalInformationOption: other = '',
  showAdditionalInformationField = false,
  additionalFieldLabel,
  additionalFieldValue = '',
  onAdditionalFieldValueChange,
  maxSize,
  boxStyle,
}: CustomDropdownProps) {
  const { done } = useWords();
  // False whenever no special option is named. Otherwise the whole value must match apart from
  // case: "other" matches "Other", but "Other: Aunt" does not.
  const isOther = (value?: string) => !!other && value?.toLowerCase() === other.toLowerCase();
  const withWords = additionalFieldValue ? `${other}: ${additionalFieldValue}` : other;
  // "Other: Aunt" gives `selected` "Other" and is shown as it stands, while a bare "Other" is
  // shown with the caller's current words. As the value is cut at the first colon, an option's own
  // value must not contain one.
  const preset = (value: string) => ({
    selected: value.split(':')[0],
    shown: isOther(value) && showAdditionalInformationField ? withWords : value,
  });

  const [isOpen, setIsOpen] = useState(false);
  const [choice, setChoice] = useState(() => preset(defaultValue ?? ''));
  const [lastDefault, setLastDefault] = useState(defaultValue);
  // Adopts a new default during render, so the old choice is not painted first. `lastDefault` has
  // to be updated here, or the condition would stay true and render without end.
  if (defaultValue !== lastDefault) {
    setLastDefault(defaultValue);
    // An empty or null default leaves the current choice standing.
    if (defaultValue) setChoice(preset(defaultValue));
  }

  const asksForWords = (value?: string) => isOther(value) && showAdditionalInformationField;
  function choose({ value }: DropdownOption) {
    // Stored here as well as reported, so the box changes even if the caller does not pass the
    // value back.
    setChoice({ selected: value, shown: value });
    onSelect?.(value);
    setIsOpen(asksForWords(value));
  }
  // Reports the option again, now with the words: "Other" and "Cousin" become "Other: Cousin".
  // With no words the report is "Other: ", with the colon and the space kept.
  function confirmWords() {
    setIsOpen(false);
    setChoice({ ...choice, shown: withWords });
    onSelect?.(`${other}: ${additionalFieldValue}`);
  }

  // When the caller passes "Other: " back, `isOther` does not match it and it is shown whole.
  // Without its ending it equals the option's value again, so the label can be found below.
  const shown = choice.shown.replace(/: $/, ''); // "Other" without free text
  // Closing this way reports nothing, even if words have been typed.
  const close = () => setIsOpen(false);
  return (
    <>
      <SelectBox
        testID="myDropdown"
        label={label}
        text={data.find(({ value }) => value === shown)?.label ?? shown}
        isError={!!errMsg}
        errorMessage={errMsg}
        isOpen={isOpen}
        boxStyle={boxStyle}
        onPress={() => setIsOpen(!isOpen)}
      />
      <Modal isVisible={isOpen} height="auto" title={label} onPressClose={close} onPressBackdrop={close}>
        <OptionList label={label} data={data} value={choice.selected} onChoose={choose} />
        {asksForWords(choice.selected) && (
          <Input
            label={additionalFieldLabel}
            value={additionalFieldValue}
            maxLength={maxSize}
            isError={!!errMsg}
            errorMessage={errMsg}
            onChangeText={onAdditionalFieldValueChange}
            icon={ArrowRight}
            iconLabel={done}
            onPressIcon={confirmWords}
            onSubmitEditing={confirmWords}
            style={styles.words}
          />
        )}
        <View style={styles.foot} />
      </Modal>
    </>
  );
}

const styles = StyleSheet.create({ words: { marginHorizontal: 16 }, foot: { height: 24 } });
