import { Image, type ImageProps } from 'expo-image';
import { StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { headerImages } from './headerImages';

type Props = { source?: ImageProps['source'] /** Stands in until the picture is there. */; ground?: string };

/** Covers its parent. */
export function HeaderPicture({ source = headerImages.bg, ground = COLORS.blue2 }: Props) {
  return (
    <Image
      source={source}
      contentFit="cover"
      contentPosition="top right"
      style={[StyleSheet.absoluteFill, { backgroundColor: ground }]}
    />
  );
}
