import { StepPage, type StepPageProps } from './HeaderAnimatedTolV2/StepPage';

type Props = StepPageProps & {
  /** The header stays open, and the content scrolls beneath it. */ lifeSupport?: boolean;
};

/** Uses the light header image. */
export const HeaderAnimatedTolV3 = ({ lifeSupport, ...props }: Props) => (
  <StepPage {...props} isLight isOpen={lifeSupport} />
);
