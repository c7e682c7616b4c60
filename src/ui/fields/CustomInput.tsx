import { InputComponent, type InputComponentProps } from './InputComponent';

type Props = Omit<InputComponentProps, 'focused' | 'setFocused' | 'onCrossIconPressed'>;

/** The `InputComponent` whose owner does not care for its focus. */
export const CustomInput = (props: Props) => (
  <InputComponent testID="title" searchID="customInput-search-btn" {...props} />
);
