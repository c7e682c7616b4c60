import { useWindowDimensions, View } from 'react-native';
import { Loader } from './PreLoader/Loader';

/** A loader for use inside a sheet, which covers the app's own loader. `offSetVal` is the height left uncovered. */
export function CustomLoader({ offSetVal = 120 }: { offSetVal?: number }) {
  const { width, height } = useWindowDimensions();
  return (
    <View style={{ position: 'absolute', top: 0, left: 0, zIndex: 10, width, height: height - offSetVal }}>
      <Loader />
    </View>
  );
}
