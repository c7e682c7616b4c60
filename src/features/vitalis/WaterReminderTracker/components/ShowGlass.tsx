import CirclePlus from 'lucide-react-native/icons/circle-plus';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useOwnTexts } from '@/state/hooks/useOwnTexts';
import { Picture } from '@/ui/photos/Picture';

type Props = {
  isFull?: boolean;
  /** Shows an add button in the glass. */
  showAddBtn?: boolean;
  /** Greys an empty glass. */
  isSkipped?: boolean;
  onPress?: () => void;
  testID?: string;
};

const pictures = { full: require('../pictures/FullGlass.svg'), empty: require('../pictures/EmptyGlass.svg') };

export function ShowGlass({ isFull = false, showAddBtn = false, isSkipped = false, onPress, testID }: Props) {
  const label = useOwnTexts({ en: 'Add a glass', bd: 'এক গ্লাস যোগ করুন' });
  return (
    <View style={styles.place}>
      <Picture
        source={isFull ? pictures.full : pictures.empty}
        tintColor={isSkipped && !isFull ? COLORS.gray : undefined}
        contentFit="contain"
        style={styles.picture}
      />
      {showAddBtn && (
        <Pressable
          role="button"
          aria-label={label}
          testID={testID}
          onPress={onPress}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <CirclePlus size={26} color={COLORS.white} fill={COLORS.blue2} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Six in a row.
  place: { width: `${100 / 6}%`, alignItems: 'center' },
  picture: { width: '86%', aspectRatio: 40 / 48 },
  button: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
