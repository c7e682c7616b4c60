/*
 * Draws a small pencil button whose spoken name says what it changes.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';

type Props = {
  /** The accessibility label: what the button edits. */
  label: string;
  onPress?: () => void;
  /**
   * Styles the view around the icon, not the touch area's hit slop.
   */
  iconStyle?: StyleProp<ViewStyle>;
};

export function PencilEdit({ label, onPress, iconStyle }: Props) {
  const change = useOwnTexts({ en: 'Change', bd: 'পরিবর্তন করুন' });
  // The hit slop of 15 on each side makes the 16 wide icon a target 46 wide. A line break in the
  // label becomes a space: "Policy\nowner" is spoken as "Change: Policy owner".
  return (
    <Pressable
      role="button"
      aria-label={`${change}: ${label.replace('\n', ' ')}`}
      hitSlop={15}
      onPress={onPress}
      style={({ pressed }) => pressed && { opacity: 0.5 }}
    >
      <View style={iconStyle}>
        <Pencil size={16} color={COLORS.blue2} />
      </View>
    </Pressable>
  );
}
