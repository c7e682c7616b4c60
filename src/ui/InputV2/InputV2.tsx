import { COLORS } from '../../base/palette';
import { TextField, type TextFieldProps } from '../Input/TextField';

const GREY = '#8E8F91';

type Props = TextFieldProps & { isPolicyService?: boolean };

/** The text field of the policy service: a grey underline, and a disabled one keeps its look and its icon's button. */
export function InputV2({ isPolicyService: _, ...props }: Props) {
  const { isDisabled, isError } = props;
  const borderBottomColor = isError && !isDisabled ? COLORS.red : GREY;
  const ground = isDisabled && { backgroundColor: COLORS.white };
  return <TextField {...props} isIconAlwaysActive boxStyle={[{ borderBottomColor }, ground]} />;
}
