/*
 * Shows the two loading indicators together, the first confined to a box 240 high.
 */
import { View } from 'react-native';
import { LazyLoader } from '@/ui/feedback/PreLoader/LazyLoader';
import { Loader } from '@/ui/feedback/PreLoader/Loader';

export default function Loaders() {
  return (
    <View style={{ flex: 1 }}>
      <View style={{ height: 240 }}>
        <Loader />
      </View>
      <LazyLoader />
    </View>
  );
}
