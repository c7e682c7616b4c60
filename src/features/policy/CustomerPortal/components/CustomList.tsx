import type { PortalListRow } from '../rowTables';
import { PortalRow } from './PortalRow';

/** Labels and values; a policy's status stands on its colour. */
export const CustomList = ({ data = [] }: { data?: PortalListRow[] }) =>
  data.map(({ id, label, value, policyStatusColorFlag }) => (
    <PortalRow key={id} label={label} value={value} pill={policyStatusColorFlag} />
  ));
