import type { ComponentType } from 'react';
import type { TextKey } from '../../../translations';
import { Overview } from './Overview';

type PolicyTab = { key: string; label: TextKey<'customerportal'>; Page: ComponentType<{ policyNumber: string }> };

/** What the policy dashboard shows of a policy. */
export const dashboardTabs: PolicyTab[] = [{ key: 'policyoverview', label: 'overview', Page: Overview }];
