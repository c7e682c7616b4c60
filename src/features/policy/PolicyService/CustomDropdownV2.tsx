import { CustomDropdown, type CustomDropdownProps } from '@/ui/choices/CustomDropdown';
import { policyServiceLine } from '@/ui/fields/InputV2';

/** The drop-down of the policy service. */
export const CustomDropdownV2 = (props: CustomDropdownProps) => (
  <CustomDropdown {...props} boxStyle={policyServiceLine(!!props.errMsg)} />
);
