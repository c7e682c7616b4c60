import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useInsets } from '@/ui/pages/useInsets';
import { Picture } from '@/ui/photos/Picture';

type Props = {
  /** A PNG picture as bare base64; null is none. */
  banner: string | null | undefined;
};

/** The product's name, and below it what the server wants to be seen. */
export function LoginHeader({ banner }: Props) {
  const { width, height } = useWindowDimensions();
  const { top } = useInsets();
  return (
    <>
      <StatusBar barStyle="dark-content" translucent backgroundColor="transparent" />
      <View style={[styles.band, { paddingTop: Math.max(top, 20), minHeight: height * 0.1 }]}>
        <Picture
          source={require('../pictures/KestrelLogoHorizontal.svg')}
          label="Kestrel"
          style={{ width: 152, height: 36 }}
        />
      </View>
      {/* The page below must not jump when the picture comes. */}
      {banner !== null && (
        <Picture
          source={banner && `data:image/png;base64,${banner}`}
          contentFit="contain"
          transition={200}
          style={{ width, height: width / 2.4 }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ band: { alignItems: 'center', justifyContent: 'center' } });
