/*
 * Centres a logo at the bottom of a white bar as high as the other headers' title band.
 */
import { StatusBar, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { Picture, type PictureProps } from '@/ui/photos/Picture';
import { headerImages } from './HeaderPicture/headerImages';
import { useBandHeight } from './TitleBand';

type Props = { /** The logo. */ title?: PictureProps['source'] };

export function HeaderLogo({ title = headerImages.bg }: Props) {
  return (
    <View style={[styles.bar, { height: useBandHeight() }]}>
      <StatusBar barStyle="light-content" />
      <Picture source={title} contentFit="scale-down" style={styles.logo} />
    </View>
  );
}

/**
 * Bottom alignment puts the extra height of a tall notch above the logo. The border is black at
 * about 16% opacity, as hex 29 is 41 of 255.
 */
const styles = StyleSheet.create({
  bar: {
    justifyContent: 'flex-end',
    alignItems: 'center',
    backgroundColor: COLORS.white,
    borderBottomWidth: 0.5,
    borderColor: '#00000029',
  },
  logo: { width: '30%', height: 60 },
});
