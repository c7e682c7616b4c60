import type { OtpScreenParams } from '@/features/account/TolRegistration/codeModes';

/** The OTP screen's parameters for confirming receipt of a printed policy. The servicing agent gets the code. */
export const receiptCode = (
  uuid: string | undefined,
  policyNumber: string | undefined,
  agentContactNo?: string,
): OtpScreenParams => ({
  mobileNumber: agentContactNo,
  policyNumber,
  module: { from: 'PolicyTracker', title: 'Confirm Document Receipt', uuid, profileUuid: uuid },
});
