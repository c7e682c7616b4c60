import type { ComponentType } from 'react';
import type { TextKey } from '@/translations';
import { Overview } from './Overview';
import { PaymentInfo } from './PaymentInfo';
import { TranscationHistory } from './TranscationHistory';

type PolicyTab = { key: string; label: TextKey<'customerportal'>; Page: ComponentType<{ policyNumber: string }> };

/** What the policy dashboard shows of a policy. */
export const dashboardTabs: PolicyTab[] = [
  { key: 'policyoverview', label: 'overview', Page: Overview },
  { key: 'paymentInfo', label: 'payment_info', Page: PaymentInfo },
  { key: 'transactionhistory', label: 'transaction_history', Page: TranscationHistory },
];
