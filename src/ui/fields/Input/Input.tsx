import { TextField, type TextFieldProps } from './TextField';

/** The standard text field. The caller checks the text and passes `isError` and `errorMessage`. */
export const Input = (props: TextFieldProps) => <TextField {...props} />;
