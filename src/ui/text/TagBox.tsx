import type { LucideIcon } from 'lucide-react-native';
import CircleX from 'lucide-react-native/icons/circle-x';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { FontedText } from './FontedText';
import { useWords } from './words';

type Props = Omit<ViewProps, 'testID' | 'style'> & {
  text?: string;
  /** Called to remove the tag. */
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  icon?: LucideIcon;
  iconStyle?: StyleProp<ViewStyle>;
};

export function TagBox({
  text = 'Tag box',
  onPress,
  containerStyle,
  textStyle,
  icon: Icon = CircleX,
  iconStyle,
  ...rest
}: Props) {
  const words = useWords();
  const { width } = useWindowDimensions();
  return (
    <View {...rest} style={[styles.pill, { paddingHorizontal: width * 0.04 }, containerStyle]}>
      <FontedText text={text} numberOfLines={1} style={[styles.text, textStyle]} />
      <Pressable
        role="button"
        aria-label={`${words.remove}: ${text}`}
        testID="tagBox1"
        hitSlop={10}
        onPress={() => onPress?.()}
        style={({ pressed }) => [iconStyle, pressed && { opacity: 0.5 }]}
      >
        <Icon size={24} color={COLORS.blue2} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    justifyContent: 'space-between',
    gap: 8,
    maxWidth: '99%',
    paddingVertical: 10,
    borderWidth: 2,
    borderColor: COLORS.blue2,
    borderRadius: 30,
  },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
});
