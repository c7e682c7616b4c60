import { PictureHeaderPage, type PictureHeaderPageProps } from './PictureHeaderPage';

/** Holds the page's content and scrolls it; the header collapses over the first 100 points. */
export const HeaderAnimatedTolV2 = (props: PictureHeaderPageProps) => <PictureHeaderPage {...props} />;
