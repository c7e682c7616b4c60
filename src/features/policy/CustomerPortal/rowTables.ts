import type { ReactNode } from 'react';
import type { EftInfo, PolicyContact, PolicyInfo } from '@/services/requests/customerPortal';
import type { TextKey } from '@/translations';

/** A line of a list of labels and values. */
export type PortalListRow = {
  id: string;
  /** May hold line breaks. */
  label: string;
  value: ReactNode;
  /** The colour of the policy status pill. */
  policyStatusColorFlag?: string;
  /** Marks a beneficiary's share, here and in the bar. */
  color?: string;
};

type RowTable<Source> = { id: string; label: TextKey<'customerportal'>; field: keyof Source }[];

export const Bassic_data: RowTable<PolicyInfo> = [
  { id: '1', label: 'basic_info_plan_name', field: 'planName' },
  { id: '2', label: 'basic_info_policy_num', field: 'policyNumber' },
  { id: '3', label: 'basic_info_policy_status', field: 'policyStatus' },
  { id: '4', label: 'basic_info_policy_owner', field: 'ownerName' },
  { id: '5', label: 'basic_info_insured', field: 'insuredName' },
  { id: '6', label: 'basic_info_issue_date', field: 'policyIssuanceDate' },
  { id: '7', label: 'basic_info_Maturity_date', field: 'maturityDate' },
  { id: '8', label: 'basic_info_face_amount', field: 'coverageAmount' },
];

export const Contact_data: RowTable<PolicyContact> = [
  { id: '1', label: 'contact_info_owner_name', field: 'ownerName' },
  { id: '2', label: 'contact_info_contact_number', field: 'mobile' },
  { id: '3', label: 'contact_info_email', field: 'email' },
  { id: '4', label: 'contact_info_mailing_address', field: 'address' },
];

export const EFT_data: RowTable<EftInfo> = [
  { id: '1', label: 'eft_info_eft_status', field: 'status' },
  { id: '2', label: 'eft_info_eft_account_name', field: 'accountName' },
  { id: '3', label: 'eft_info_eft_account_number', field: 'accNo' },
  { id: '4', label: 'eft_info_eft_bank_name', field: 'bankName' },
  { id: '5', label: 'eft_info_eft_branch_name', field: 'branchName' },
  { id: '6', label: 'eft_info_eft_amount', field: 'amount' },
  { id: '7', label: 'eft_info_eft_creation_date', field: 'date' },
];
