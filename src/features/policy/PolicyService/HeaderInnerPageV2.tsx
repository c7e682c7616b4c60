import { HeaderInnerPage, type HeaderInnerPageProps } from '@/ui/headers/HeaderInnerPage';

/** The white header of the policy-service pages. */
export const HeaderInnerPageV2 = (props: HeaderInnerPageProps) => <HeaderInnerPage {...props} isLight />;
