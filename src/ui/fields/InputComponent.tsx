import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import type { Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle } from 'react-native';
import { useWords } from '@/ui/text/words';
import { FieldIcon } from './Input/FieldIcon';
import { TextField } from './Input/TextField';

export type InputComponentProps = Omit<
  TextInputProps,
  'value' | 'style' | 'editable' | 'placeholder' | 'onFocus' | 'onBlur'
> & {
  value?: string;
  setValue?: (text: string) => void;
  /** The label: a placeholder while the field is empty, above the text otherwise. */
  placeHolder?: string;
  errMsg?: string;
  disabled?: boolean;
  description?: string;
  /** The colour of the typed text. */
  dotcolor?: string;
  /** Adds a button that searches while the field is empty and clears it otherwise. */
  search?: boolean;
  onSearchIconPress?: () => void;
  searchID?: string;
  isQuestion?: boolean;
  QHandler?: () => void;
  refField?: Ref<TextInput>;
  style?: StyleProp<TextStyle>;
  /** Set by the parent; keeps the label above an empty field. A filled field counts as focused. */
  focused?: boolean;
  setFocused?: (focused: boolean) => void;
  /** Called by the clear button after `setValue`. */
  onCrossIconPressed?: () => void;
};

/** A text field with the older prop names, and optional search and help buttons. */
export function InputComponent({
  value = '',
  setValue,
  placeHolder = '',
  errMsg,
  disabled,
  dotcolor,
  search = false,
  onSearchIconPress,
  searchID = 'inputComponent-search-btn',
  isQuestion = false,
  QHandler,
  refField,
  style,
  focused,
  setFocused,
  onCrossIconPressed,
  ...entry
}: InputComponentProps) {
  const words = useWords();
  function clear() {
    setValue?.('');
    onCrossIconPressed?.();
    setFocused?.(false);
  }
  return (
    <TextField
      selectTextOnFocus
      onChangeText={setValue}
      testID="inputComponent-text-input"
      {...entry}
      ref={refField}
      value={value}
      label={placeHolder}
      isError={!!errMsg}
      errorMessage={errMsg}
      isDisabled={disabled}
      inputTextStyle={[style, dotcolor ? { color: dotcolor } : null]}
      isHeldUp={focused}
      onFocus={() => setFocused?.(true)}
      onBlur={() => setFocused?.(value !== '')}
    >
      {isQuestion && <FieldIcon icon={CircleQuestionMark} label={words.moreInformation} onPress={QHandler} />}
      {search && !value && (
        <FieldIcon icon={Search} label={words.search} testID={searchID} onPress={onSearchIconPress} />
      )}
      {search && !!value && (
        <FieldIcon icon={X} label={words.clear} testID="searchAutoCompleteInput-close-btn" onPress={clear} />
      )}
    </TextField>
  );
}
