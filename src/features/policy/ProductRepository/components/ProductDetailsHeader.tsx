import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { pngSource } from '@/base/images';
import { COLORS } from '@/base/theme/palette';
import { TitleBand } from '@/ui/headers/TitleBand';
import { Picture } from '@/ui/photos/Picture';

type Props = { title: string; productImage: string; backHandler: () => void };

/** The product's picture, with the page's title and back arrow on it. */
export const ProductDetailsHeader = ({ title, productImage, backHandler }: Props) => (
  <View>
    <View style={styles.picture}>
      {/* The pictures carry text, so none is cropped: a blurred copy fills the rest. */}
      <Picture source={pngSource(productImage)} contentFit="cover" blurRadius={24} style={StyleSheet.absoluteFill} />
      <Picture
        source={pngSource(productImage)}
        contentFit="contain"
        contentPosition="bottom"
        style={StyleSheet.absoluteFill}
      />
      {/* The white title must be readable on a light picture too. */}
      <LinearGradient colors={['rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0.45)', 'rgba(0, 0, 0, 0)']} style={styles.shade}>
        <TitleBand title={title} onPressBack={backHandler} showCloseButton={false} />
      </LinearGradient>
    </View>
    <LinearGradient
      colors={[COLORS.blue1, COLORS.dot3]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.stripe}
    />
  </View>
);

const styles = StyleSheet.create({
  picture: { height: 260, overflow: 'hidden', backgroundColor: COLORS.blue2 },
  shade: { paddingBottom: 24 },
  stripe: { height: 10 },
});
