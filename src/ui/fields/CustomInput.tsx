import { InputComponent, type InputComponentProps } from './InputComponent';

type Props = Omit<InputComponentProps, 'focused' | 'setFocused' | 'onCrossIconPressed'>;

/** An `InputComponent` for callers that do not track its focus. */
export const CustomInput = (props: Props) => (
  <InputComponent testID="title" searchID="customInput-search-btn" {...props} />
);
