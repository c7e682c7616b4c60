import type { ReactNode } from 'react';
import { View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { PageFoot } from './PageFoot';

type Props = {
  text: string;
  onPress: () => void;
  isDisabled?: boolean;
  /** Shown above the button. */
  children?: ReactNode;
};

/** The button that stays at the bottom of a page. */
export const BottomBar = ({ children, ...button }: Props) => (
  <View style={{ backgroundColor: COLORS.white }}>
    {children}
    <PageFoot above={16}>
      <OrvantaButton {...button} isFullWidth />
    </PageFoot>
  </View>
);
