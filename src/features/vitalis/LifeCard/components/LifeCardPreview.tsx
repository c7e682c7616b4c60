/*
 * Shows the card in the page and, after a tap, a second upright copy in a modal. Both copies get
 * the same card data, and one local flag decides whether the modal is visible. The backdrop and
 * the round button close it through the same function.
 */
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { EmptyModal } from '@/ui/sheets/EmptyModal/EmptyModal';
import { useWords } from '@/ui/text/words';
import { LifeCardView, type LifeCardViewProps } from './LifeCardView';

/** The card; a tap shows it full-screen. */
export function LifeCardPreview(card: Pick<LifeCardViewProps, 'owner' | 'policyNo' | 'validTill'>) {
  // The props leave out onPress and isVerticalView because this component sets them itself: the
  // first opens the modal, the second marks the enlarged copy.
  const words = useWords();
  const [isLarge, setIsLarge] = useState(false);
  const close = () => setIsLarge(false);
  return (
    <>
      <LifeCardView {...card} onPress={() => setIsLarge(true)} />
      <EmptyModal isVisible={isLarge} onPressBackdrop={close} backdropOpacity={0.5}>
        <View style={styles.large}>
          <LifeCardView {...card} isVerticalView />
          <Pressable
            role="button"
            aria-label={words.close}
            onPress={close}
            style={({ pressed }) => [styles.close, pressed && { opacity: 0.7 }]}
          >
            <X size={24} color={COLORS.white} />
          </Pressable>
        </View>
      </EmptyModal>
    </>
  );
}

const styles = StyleSheet.create({
  large: { alignItems: 'center', gap: 24 },
  close: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.black,
  },
});
