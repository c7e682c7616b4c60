/*
 * Fills the parent with an image behind its content, so the parent must get its size from
 * elsewhere. Anchoring at the top right means that cropping removes the left or the bottom.
 */
import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { headerImages } from './headerImages';

type Props = { source?: PictureProps['source'] /** The background colour until the image loads. */; ground?: string };

/** Covers its parent. */
export function HeaderPicture({ source = headerImages.bg, ground = COLORS.blue2 }: Props) {
  return (
    <Picture
      source={source}
      contentFit="cover"
      contentPosition="top right"
      style={[StyleSheet.absoluteFill, { backgroundColor: ground }]}
    />
  );
}
