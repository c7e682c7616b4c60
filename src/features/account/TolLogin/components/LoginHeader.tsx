import { Image } from 'expo-image';
import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useInsets } from '@/ui/pages/useInsets';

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
        <Image
          source={require('../pictures/KestrelLogoHorizontal.svg')}
          accessibilityLabel="Kestrel"
          style={{ width: 152, height: 36 }}
        />
      </View>
      {/* The page below must not jump when the picture comes. */}
      {banner !== null && (
        <Image
          source={banner && `data:image/png;base64,${banner}`}
          contentFit="contain"
          transition={200}
          aria-hidden
          style={{ width, height: width / 2.4 }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ band: { alignItems: 'center', justifyContent: 'center' } });
