import { Pressable, StyleSheet, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { TextInfoCard1 } from '@/ui/cards/TextInfoCard1';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';
import type { InsuranceCardItem } from '../riderData';

type Props = { item: InsuranceCardItem; onCtaHandler: (item: InsuranceCardItem) => void };

/** The whole card is pressable; screen readers focus its link. */
export const CustomCard = ({ item, onCtaHandler }: Props) => (
  <Pressable accessible={false} focusable={false} onPress={() => onCtaHandler(item)} style={styles.place}>
    <TextInfoCard1
      showGradientLine={false}
      title={item.title}
      description=""
      cta={item.btnText}
      onPressCTA={() => onCtaHandler(item)}
      customContainerStyle={styles.place}
      childContainerStyle={styles.panel}
    >
      <View style={styles.row}>
        <FontedText text={item.description.replaceAll('\n', ' ')} style={styles.text} />
        <Picture source={item.rightIcon} contentFit="contain" style={styles.icon} />
      </View>
    </TextInfoCard1>
  </Pressable>
);

const styles = StyleSheet.create({
  place: { flexGrow: 1 },
  panel: { justifyContent: 'space-between', gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: { flex: 1, ...textStyles.regular },
  icon: { width: 32, height: 32 },
});
