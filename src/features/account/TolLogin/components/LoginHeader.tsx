import { StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { useInsets } from '@/ui/pages/useInsets';
import { Picture } from '@/ui/photos/Picture';

type Props = {
  /** A PNG image as bare base64; null means no banner. */
  banner: string | null | undefined;
};

/** The product name, with the server's banner below it. */
export function LoginHeader({ banner }: Props) {
  const { width, height } = useWindowDimensions();
  const pictureLabel = useOwnTexts({ en: 'Announcement', bd: 'ঘোষণা' });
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
      {/* Reserves the space, so that the layout does not jump when the image loads. */}
      {banner !== null && (
        <Picture
          source={banner && `data:image/png;base64,${banner}`}
          contentFit="contain"
          label={banner ? pictureLabel : undefined}
          transition={200}
          style={{ width, height: width / 2.4 }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ band: { alignItems: 'center', justifyContent: 'center' } });
