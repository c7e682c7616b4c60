import MembershipPlans from '@/features/vitalis/MembershipPlans/MembershipPlans';

/** The plan chooser, which no route opens. */
export default () => <MembershipPlans route={{ key: '', name: '', params: undefined } as never} />;
