import { StepPage, type StepPageProps } from './StepPage';

/** Holds the page's content and scrolls it; the header collapses over the first 100 points. */
export const HeaderAnimatedTolV2 = (props: StepPageProps) => <StepPage {...props} />;
