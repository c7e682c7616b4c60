import { CustomDropdown, type CustomDropdownProps } from '@/ui/CustomDropdown/CustomDropdown';
import { policyServiceLine } from '@/ui/InputV2/InputV2';

/** The drop-down of the policy service. */
export const CustomDropdownV2 = (props: CustomDropdownProps) => (
  <CustomDropdown {...props} boxStyle={policyServiceLine(!!props.errMsg)} />
);
