import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import {
  LayoutAnimation,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { activePrimaryDarkColor, gray, textLightColor } from '@/base/theme/theme';
import { Appear } from '@/ui/pages/Appear/Appear';
import { FontedText } from '@/ui/text/FontedText';

type Props = ViewProps & {
  title?: string;
  /** Initial state only; later changes are ignored. */
  show?: boolean;
  customContainerStyle?: StyleProp<ViewStyle>;
  CustomTextColor?: StyleProp<TextStyle>;
  onPress?: () => void;
};

/** A title that expands and collapses the content below it. */
export function Accordian({
  title = 'testing',
  show = false,
  customContainerStyle,
  CustomTextColor,
  onPress,
  children,
  ...content
}: Props) {
  const [isOpen, setIsOpen] = useState(show);
  const { width, height } = useWindowDimensions();
  const Icon = isOpen ? Minus : Plus;
  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsOpen(!isOpen);
    onPress?.();
  };
  return (
    <View style={styles.section}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        style={[
          styles.row,
          { paddingHorizontal: width * 0.04, paddingVertical: height * 0.02 },
          isOpen && styles.openRow,
          customContainerStyle,
        ]}
      >
        <FontedText text={title} style={[styles.title, CustomTextColor]} />
        <View>
          <Icon size={width * 0.05} color={activePrimaryDarkColor} />
        </View>
      </Pressable>
      {isOpen && (
        <Appear isVisible by="fade">
          <View {...content}>{children}</View>
        </Appear>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: gray,
    backgroundColor: textLightColor,
  },
  openRow: { zIndex: 9999, boxShadow: '0 1px 1.4px rgba(0, 0, 0, 0.18)' },
  title: {
    flexShrink: 1,
    ...textStyles.largeBold,
    color: activePrimaryDarkColor,
  },
});
