/*
 * Shows a picture, a translated text and one button that leads on to other products. The component
 * keeps no state and does not hide itself after a press: the caller has to change `isVisible` in
 * its callbacks.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { images } from '@/features/shared/Images/images';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { Picture } from '@/ui/photos/Picture';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  isVisible: boolean;
  onExploreMore: () => void;
  onPressClose: () => void;
  /** Called for the backdrop and the hardware back button. */
  onPressBackdrop: () => void;
};

/** Suggests the insurer's other products after a good result. */
export function SuggestionModal({ isVisible, onExploreMore, onPressClose, onPressBackdrop }: Props) {
  const { translate } = useLocalization();
  // Read through the hook, so the picture follows a change of the window size; a height of 800
  // gives it 320.
  const { height } = useWindowDimensions();
  return (
    <Modal isVisible={isVisible} onPressClose={onPressClose} onPressBackdrop={onPressBackdrop}>
      <Picture source={images.successWoman} contentFit="contain" style={{ width: '100%', height: height * 0.4 }} />
      <View style={styles.texts}>
        <FontedText role="heading" text={translate('dashboard', 'suggestion_modal_title')} style={fontStyles.h3} />
        <FontedText text={translate('dashboard', 'suggestion_modal_content')} style={styles.text} />
        <OrvantaButton isFullWidth text={translate('dashboard', 'explore_more_button')} onPress={onExploreMore} />
      </View>
    </Modal>
  );
}

/**
 * `lineHeight` has to follow the spread to override the body style. The margin of 12 adds to the
 * gap of 12, leaving 24 between text and button.
 */
const styles = StyleSheet.create({
  texts: { paddingHorizontal: 16, paddingBottom: 24, gap: 12 },
  text: { ...fontStyles.body, lineHeight: 23, marginBottom: 12 },
});
