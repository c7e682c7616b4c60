import type { PortalListRow } from '../rowTables';
import { PortalRow } from './PortalRow';

/** Label and value rows; the policy status is shown in a coloured pill. */
export const CustomList = ({ data = [] }: { data?: PortalListRow[] }) =>
  data.map(({ id, label, value, policyStatusColorFlag }) => (
    <PortalRow key={id} label={label} value={value} pill={policyStatusColorFlag} />
  ));
