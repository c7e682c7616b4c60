import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';

type Props = { style: StyleProp<ViewStyle>; children: ReactNode };

/** Wraps the dots and gives them an accessibility label. */
export const LoadingArea = ({ style, children }: Props) => (
  <View accessible role="progressbar" aria-label={useOwnTexts({ en: 'Loading', bd: 'লোড হচ্ছে' })} style={style}>
    {children}
  </View>
);
