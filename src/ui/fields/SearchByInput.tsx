/*
 * Wraps the general input as a search field that owns its text. The starting value seeds the state
 * once; after that each change, clearing included, goes through one function that stores the text
 * and passes it on.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { InputComponent, type InputComponentProps } from './InputComponent';

type Props = Omit<InputComponentProps, 'placeHolder' | 'setValue' | 'search' | 'style'> & {
  placeholder?: string;
  /** The text at the start; the field then keeps its own. */
  value?: string;
  /** Called on every change; the parent debounces and filters. */
  onChangeTextForSearch?: (text: string) => void;
  customContainerStyle?: InputComponentProps['style'];
};

export function SearchByInput({
  placeholder = 'Search by Medical Institution',
  value = '',
  onChangeTextForSearch,
  customContainerStyle,
  ...field
}: Props) {
  // A later change of the value prop does not reach the field, because useState reads its argument
  // only on the first render.
  const [text, setText] = useState(value);
  function change(next: string) {
    setText(next);
    onChangeTextForSearch?.(next);
  }
  // Order matters in the props: a caller can replace the test ID, which stands before the spread,
  // but not the search mode, text or change handler after it.
  return (
    <View style={{ paddingHorizontal: '4%' }}>
      <InputComponent
        testID="searchByInput-input"
        {...field}
        search
        placeHolder={placeholder}
        value={text}
        setValue={change}
        style={customContainerStyle}
      />
    </View>
  );
}
