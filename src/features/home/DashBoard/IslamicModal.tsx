/*
 * Puts the question about Islamic features on a picture sheet with two buttons. It keeps no state:
 * the caller controls visibility and receives each way of answering through its own callback. The
 * picture keeps a 230 to 360 ratio to the window width, so a width of 720 gives a height of 460.
 */
import { useWindowDimensions } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { images } from '@/features/shared/Images/images';
import { PictureSheet } from '@/features/shared/Promotion/PictureSheet';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { FontedText } from '@/ui/text/FontedText';

type Props = {
  isVisible: boolean;
  /** "Yes" and "No". */
  onPressReceive: () => void;
  onPressIgnore: () => void;
  /**
   * Separate from the two buttons, so the caller decides what closing means; HomeSheets treats it
   * like "Yes" and the backdrop like "No".
   */
  onPressClose: () => void;
  onBackdropPress: () => void;
};

const question = 'Do you want to see Islamic Features in Kestrel?';
/**
 * Passed as `onBack`, so that press reaches no callback of the caller.
 */
const unanswered = () => {};

/** Asks whether the user wants prayer times and the tasbih. The hardware back button does not count as an answer. */
export const IslamicModal = ({ isVisible, onPressReceive, onPressIgnore, onPressClose, onBackdropPress }: Props) => (
  <PictureSheet
    isVisible={isVisible}
    label={question}
    picture={images.MuslimPraying}
    pictureHeight={useWindowDimensions().width * (230 / 360)}
    onPressClose={onPressClose}
    onPressBackdrop={onBackdropPress}
    onBack={unanswered}
  >
    <FontedText role="heading" text={question} style={[fontStyles.h3, { textAlign: 'center', marginBottom: 8 }]} />
    <OrvantaButton isFullWidth text="Yes" onPress={onPressReceive} />
    <OrvantaButton isFullWidth variant="secondary" text="No" onPress={onPressIgnore} />
  </PictureSheet>
);
