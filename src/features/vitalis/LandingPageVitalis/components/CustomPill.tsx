/*
 * Wraps the outline button as a filter pill at least 26% of the window wide.
 */
import { useWindowDimensions } from 'react-native';
import { OutlineButton } from '@/ui/buttons/OutlineButton';

type Props = { text?: string; isActive?: boolean; onPress?: () => void };

export function CustomPill({ text = 'Title', isActive = false, onPress }: Props) {
  // The hook follows rotation and resizing: a width of 400 gives 104.
  const { width } = useWindowDimensions();
  return (
    <OutlineButton
      title={text}
      isSelected={isActive}
      onPress={onPress}
      customStyle={{ minWidth: width * 0.26, marginRight: 0, paddingHorizontal: 12 }}
    />
  );
}
