import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLocalization } from '@/state/LocalizationProvider';

type Props = { style: StyleProp<ViewStyle>; children: ReactNode };

/** Wraps the dots and gives them an accessibility label. */
export const LoadingArea = ({ style, children }: Props) => (
  <View
    accessible
    role="progressbar"
    aria-label={useLocalization().language === 'bd' ? 'লোড হচ্ছে' : 'Loading'}
    style={style}
  >
    {children}
  </View>
);
