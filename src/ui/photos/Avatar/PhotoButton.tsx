/*
 * Makes a button of whatever picture it is given and lays a camera badge over the lower right
 * corner. Changing the picture is left to `onPress`.
 */
import Camera from 'lucide-react-native/icons/camera';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useLocalization } from '@/state/LocalizationProvider';

/** A person's picture that can be changed; a small camera says so. */
export function PhotoButton({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  const { translate } = useLocalization();
  return (
    <Pressable
      role="button"
      aria-label={translate('profile', 'profile photo')}
      onPress={onPress}
      style={({ pressed }) => [styles.photo, pressed && styles.pressed]}
    >
      {children}
      <View style={styles.camera}>
        <Camera size={15} color={COLORS.white} />
      </View>
    </Pressable>
  );
}

/**
 * `alignSelf` keeps the button as wide as its picture, so the badge sits at the picture's own
 * corner; the negative offsets let it stick out a little. Its radius is half of 28, which makes it
 * a circle.
 */
const styles = StyleSheet.create({
  photo: { alignSelf: 'center' },
  pressed: { opacity: 0.7 },
  camera: {
    position: 'absolute',
    right: -4,
    bottom: -2,
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: COLORS.white,
    borderRadius: 14,
    backgroundColor: COLORS.blue2,
  },
});
