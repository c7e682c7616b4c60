// biome-ignore lint/style/noRestrictedImports: the one place that renders the library’s image
import { Image, type ImageProps } from 'expo-image';

export type PictureProps = Omit<ImageProps, 'accessibilityLabel' | 'accessible' | 'alt' | 'aria-label'> & {
  /** The accessibility label. Without it the image is decoration, and screen readers skip it. */
  label?: string;
};

/** Every image of the app. */
export const Picture = ({ label = '', ...props }: PictureProps) => (
  <Image {...props} accessible={label !== ''} accessibilityLabel={label} />
);
