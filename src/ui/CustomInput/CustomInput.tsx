import CircleQuestionMark from 'lucide-react-native/icons/circle-question-mark';
import Search from 'lucide-react-native/icons/search';
import X from 'lucide-react-native/icons/x';
import type { Ref } from 'react';
import type { StyleProp, TextInput, TextInputProps, TextStyle } from 'react-native';
import { FieldIcon } from '../Input/FieldIcon';
import { TextField } from '../Input/TextField';
import { useWords } from '../words';

type Props = Omit<TextInputProps, 'value' | 'style' | 'editable' | 'placeholder' | 'onFocus' | 'onBlur'> & {
  value?: string;
  setValue?: (text: string) => void;
  /** The field's name: in its place while it is empty, above the text otherwise. */
  placeHolder?: string;
  errMsg?: string;
  disabled?: boolean;
  description?: string;
  /** Of the typed text. */
  dotcolor?: string;
  /** Adds a button that searches while the field is empty and clears it otherwise. */
  search?: boolean;
  onSearchIconPress?: () => void;
  isQuestion?: boolean;
  QHandler?: () => void;
  refField?: Ref<TextInput>;
  style?: StyleProp<TextStyle>;
};

/** A text field in the older way of naming its properties, with buttons to search and to ask. */
export function CustomInput({
  value = '',
  setValue,
  placeHolder = '',
  errMsg,
  disabled,
  dotcolor,
  search = false,
  onSearchIconPress,
  isQuestion = false,
  QHandler,
  refField,
  style,
  ...entry
}: Props) {
  const words = useWords();
  return (
    <TextField
      selectTextOnFocus
      onChangeText={setValue}
      {...entry}
      ref={refField}
      value={value}
      label={placeHolder}
      isError={!!errMsg}
      errorMessage={errMsg}
      isDisabled={disabled}
      inputTextStyle={[style, dotcolor ? { color: dotcolor } : null]}
    >
      {isQuestion && <FieldIcon icon={CircleQuestionMark} label={words.moreInformation} onPress={QHandler} />}
      {search && !value && (
        <FieldIcon icon={Search} label={words.search} testID="customInput-search-btn" onPress={onSearchIconPress} />
      )}
      {search && !!value && (
        <FieldIcon
          icon={X}
          label={words.clear}
          testID="searchAutoCompleteInput-close-btn"
          onPress={() => setValue?.('')}
        />
      )}
    </TextField>
  );
}
