import type { PortalListRow } from '../rowTables';
import { CustomProgressBar, type ProgressSegment, percent } from './CustomProgressBar';
import { PortalRow } from './PortalRow';

/** One group of rows and one segment for each beneficiary, in the same order. */
export type BeneficiaryListData = { CustomData: PortalListRow[][]; ProgressBarbarData: ProgressSegment[] };

const nobody: BeneficiaryListData = { CustomData: [], ProgressBarbarData: [] };

/** The beneficiaries, under a bar of their shares. */
export const CustomMultyList = ({ data = nobody }: { data?: BeneficiaryListData }) => (
  <>
    <CustomProgressBar persent_data={data.ProgressBarbarData} />
    {data.CustomData.map((rows) =>
      rows.map(({ id, label, value, color }, index) => (
        <PortalRow
          key={id}
          label={label}
          value={color && value !== undefined ? percent(value as string) : value}
          dot={color}
          isRuled={index === rows.length - 1}
        />
      )),
    )}
  </>
);
