import type { ReactNode } from 'react';
import { View } from 'react-native';

/** Reports every touch inside it, in sheets too, without capturing any. */
export const TouchArea = ({ onTouch, children }: { onTouch: () => void; children: ReactNode }) => (
  <View style={{ flex: 1 }} onTouchStart={onTouch}>
    {children}
  </View>
);
