/*
 * Shows a consent sentence that opens a sheet with the disclaimer's paragraphs. One boolean from
 * `useModal` drives it: the sentence, the sheet's cross and the button under the paragraphs share
 * the same `toggle`. The backdrop gets no handler here. The paragraphs go unchanged to `TandC`,
 * which numbers and renders them.
 */
import { Pressable, type StyleProp, Text, type TextStyle } from 'react-native';
import { COLORS } from '@/base/theme/palette';
import { useModal } from '@/state/hooks/useModal';
import { FontedText } from '@/ui/text/FontedText';
import { Modal } from '../Modal';
import { CONSTANTS, type DisclaimerItem, TandC } from './TandC';

type Props = {
  /** The three parts of the sentence, with their spaces; the middle one is highlighted. */
  contentFirst?: string;
  contentSecond?: string;
  contentThird?: string;
  /** Applies to the highlighted part. */
  style?: StyleProp<TextStyle>;
  modalTitle?: string;
  modalButtonText?: string;
  /**
   * When left out it reaches `TandC` as undefined and becomes an empty list there, so the sheet
   * still opens, without paragraphs.
   */
  disclaimerModalContent?: DisclaimerItem[];
  /** Any other type renders nothing. */
  type?: string;
};

/** "I agree to the Disclaimer …": a press opens the paragraphs. Nothing is recorded. */
export function PopupTandC({
  contentFirst = 'I agree to the ',
  contentSecond = 'Disclaimer',
  contentThird = ' of Kestrel services.',
  style,
  modalTitle,
  modalButtonText = CONSTANTS.LABEL_CLOSE,
  disclaimerModalContent,
  type = CONSTANTS.TnC,
}: Props) {
  // Comes before the early return, because hooks must run in the same order on each render, even
  // if `type` changes.
  const { isShowing, toggle } = useModal();
  if (type !== CONSTANTS.TnC) return null;
  return (
    <>
      <Pressable role="button" onPress={toggle} style={{ minHeight: 44, justifyContent: 'center' }}>
        <Text style={line}>
          <FontedText text={contentFirst} style={line} />
          <FontedText
            text={contentSecond}
            style={[line, { fontFamily: 'NotoSans-Bold', color: COLORS.blue2 }]}
            customTextStyle={style}
          />
          <FontedText text={contentThird} style={line} />
        </Text>
      </Pressable>
      <Modal
        isVisible={isShowing}
        title={modalTitle}
        height="95%"
        customContainerStyle={{ maxHeight: '95%' }}
        onPressClose={toggle}
      >
        <TandC
          onPressClose={toggle}
          modalButtonText={modalButtonText}
          disclaimerModalContent={disclaimerModalContent}
        />
      </Modal>
    </>
  );
}

/**
 * Goes to the outer text and to each part in it; the middle part then overrides font and colour.
 */
const line: TextStyle = { fontFamily: 'NotoSans-Regular', fontSize: 16, lineHeight: 24, letterSpacing: -0.16 };
