/*
 * Offers the consent line of `PopupTandC` for use on a page, indented by 8.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PopupTandC } from '@/ui/sheets/PopupTandC/PopupTandC';

/**
 * `style` applies to the outer row, not to the highlighted word as in `PopupTandC`.
 */
type Props = Pick<ComponentProps<typeof PopupTandC>, 'modalTitle' | 'modalButtonText' | 'disclaimerModalContent'> & {
  style?: StyleProp<ViewStyle>;
};

/** The consent line with its usual sentence, a little indented. */
export const Disclaimer = ({ style, ...sheet }: Props) => (
  <View style={[{ flexDirection: 'row' }, style]}>
    <View style={{ flex: 1, marginLeft: 8 }}>
      <PopupTandC {...sheet} />
    </View>
  </View>
);
