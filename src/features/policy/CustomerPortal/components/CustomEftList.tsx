import { COLORS } from '@/base/theme/palette';
import type { PortalListRow } from '../rowTables';
import { PortalRow } from './PortalRow';

const dots = new Map<unknown, string>([
  ['Active', COLORS.active],
  ['Inactive', COLORS.red],
]);

/** The automatic debit rows; the status has a coloured dot. */
export const CustomEftList = ({ data = [] }: { data?: PortalListRow[] }) =>
  data.map(({ id, label, value }) => <PortalRow key={id} label={label} value={value} dot={dots.get(value)} />);
