import { PictureHeaderPage, type PictureHeaderPageProps } from './HeaderAnimatedTolV2/PictureHeaderPage';

type Props = PictureHeaderPageProps & {
  /** The header stays open, and the content scrolls beneath it. */ lifeSupport?: boolean;
};

/** Uses the light header image. */
export const HeaderAnimatedTolV3 = ({ lifeSupport, ...props }: Props) => (
  <PictureHeaderPage {...props} isLight isOpen={lifeSupport} />
);
