import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { useInsets } from './useInsets';

type Props = {
  text: string;
  onPress: () => void;
  isDisabled?: boolean;
  /** Shown above the button. */
  children?: ReactNode;
};

/** The button that stays at the bottom of a page. */
export const BottomBar = ({ children, ...button }: Props) => (
  <View style={{ paddingBottom: useInsets().bottom, backgroundColor: COLORS.white }}>
    {children}
    <View style={styles.place}>
      <OrvantaButton {...button} isFullWidth />
    </View>
  </View>
);

const styles = StyleSheet.create({ place: { padding: 16 } });
