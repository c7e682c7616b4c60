import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { fontFamily } from '@/base/theme/theme';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

/** The banner about saving paper. The tree overflows the banner on purpose. */
export const SaveTree = () => (
  <View style={styles.banner}>
    <Picture source={require('../pictures/SaveTreeImage.svg')} style={styles.tree} />
    <FontedText text="Save 5.15g of CO2 by using digital document instead of printing this one!" style={styles.text} />
  </View>
);

const styles = StyleSheet.create({
  banner: { justifyContent: 'center', minHeight: 68, paddingLeft: 124, backgroundColor: COLORS.hover },
  tree: { position: 'absolute', left: 12, bottom: 0, width: 105, height: 89 },
  text: {
    paddingVertical: 10,
    paddingRight: 16,
    fontFamily: fontFamily.NotoSans.Regular,
    fontStyle: 'italic',
    fontSize: 13,
    lineHeight: 18,
  },
});
