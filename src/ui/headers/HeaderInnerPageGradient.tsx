import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar, StyleSheet } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { TitleBand, useBandHeight } from './TitleBand';

type Props = {
  title?: string;
  /** Dark on light, for white pages. */
  isInverted?: boolean;
  showBackButton?: boolean;
  onPressBack?: () => void;
  showCloseButton?: boolean;
  onPressClose?: () => void;
  statusBarStyle?: 'light-content' | 'dark-content';
};

/** Dense down to the title, which keeps it readable over any image or scrolling content. */
const opacities = ['E6', 'E0', 'D9', '00'] as const;
const fade = (color: string) => opacities.map((opacity) => color + opacity) as [string, string, string, string];

/** Overlays the top of the page, whose own image shows through. It blends into the app's blue background. */
export function HeaderInnerPageGradient({
  title = 'Title',
  isInverted = false,
  statusBarStyle = 'light-content',
  ...buttons
}: Props) {
  return (
    <LinearGradient
      pointerEvents="box-none"
      colors={fade(isInverted ? COLORS.white : COLORS.darkblue)}
      style={[styles.layer, { height: useBandHeight() + 18 }]}
    >
      <StatusBar barStyle={statusBarStyle} />
      <TitleBand {...buttons} title={title} color={isInverted ? COLORS.darkestgray : COLORS.white} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ layer: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } });
