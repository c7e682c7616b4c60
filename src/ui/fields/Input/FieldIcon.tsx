import type { LucideIcon } from 'lucide-react-native';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useFieldMeasures } from './FieldShell';

type Props = {
  icon: LucideIcon;
  /** The accessibility label of the button. */
  label?: string;
  /** Without it the icon is not pressable. */
  onPress?: () => void;
  isGrey?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The image or button at the right end of a field, beside the typed text. */
export function FieldIcon({ icon: Icon, label, onPress, isGrey = false, style, testID }: Props) {
  const { labelRoom } = useFieldMeasures();
  const place = [styles.place, { paddingTop: labelRoom }];
  const picture = (
    <View style={style}>
      <Icon size={24} color={isGrey ? COLORS.darkgray : COLORS.blue2} />
    </View>
  );
  if (!onPress)
    return (
      <View aria-hidden pointerEvents="none" style={place}>
        {picture}
      </View>
    );
  return (
    <Pressable
      role="button"
      aria-label={label}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [place, pressed && styles.pressed]}
    >
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: { width: 48, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
