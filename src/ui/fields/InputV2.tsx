import { COLORS } from '@/base/theme/palette';
import { TextField, type TextFieldProps } from './Input/TextField';

const GREY = '#8E8F91';

type Props = TextFieldProps & { isPolicyService?: boolean };

/** The background of the policy service's fields. */
export const policyServiceLine = (isError?: boolean) => ({ borderBottomColor: isError ? COLORS.red : GREY });

/** The text field of the policy service: a grey underline, and a disabled one keeps its look and its icon's button. */
export function InputV2({ isPolicyService: _, ...props }: Props) {
  const { isDisabled, isError } = props;
  const ground = isDisabled && { backgroundColor: COLORS.white };
  return <TextField {...props} isIconAlwaysActive boxStyle={[policyServiceLine(isError && !isDisabled), ground]} />;
}
