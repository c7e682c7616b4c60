import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { HeaderPicture } from '@/ui/headers/HeaderPicture/HeaderPicture';
import { useBandHeight } from '@/ui/headers/TitleBand';
import { Picture, type PictureProps } from '@/ui/photos/Picture';

type Props = { source?: PictureProps['source']; style?: PictureProps['style'] };

/** The illustration at the top of a splash page: uncropped, below the header, and shrinking to leave room for the texts. */
export function SplashPicture({ source, style }: Props) {
  const { height } = useWindowDimensions();
  return (
    <View style={{ flexGrow: 1, minHeight: height * 0.3, paddingTop: useBandHeight() }}>
      <HeaderPicture />
      {source ? <Picture source={source} contentFit="contain" style={[styles.picture, style]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { flex: 1, marginHorizontal: 24, marginBottom: 16 } });
