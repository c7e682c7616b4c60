import type { ComponentType } from 'react';
import type { PolicySummary } from '../../../services/requests/policies';
import type { PolicyAction } from './getRes';

/** What features still to come show on the home and insurance tabs. Each fills its place here, and draws nothing until then. */
type Slots = {
  /** Lets the user choose the policy for an action, and carries it out. */
  MorePolicy?: ComponentType<{
    isVisible: boolean;
    policyData: PolicySummary[];
    isSelected: string;
    onPressRadio: (policyNumber: string) => void;
    compDirection: PolicyAction;
    onPressClose: () => void;
    onPressBackdrop: () => void;
  }>;
  /** The user's policies. */
  MyPolicyNewCard?: ComponentType<{ policyData: PolicySummary[] }>;
  /** Sehri and iftar, prayer times and the tasbih. */
  RamadanWidget?: ComponentType<{ hasRamadanCard: boolean }>;
  useUnreadNotifications: (uuid?: string) => { data?: number };
};

export const slots: Slots = { useUnreadNotifications: () => ({}) };
