/*
 * Builds a question sheet on `Modal`: a heading, an optional description, the caller's own content
 * and one or two buttons. All ways of dismissing it lead to `clickHandler`, while each button has
 * its own handler. It holds no state, so the caller must change `showModal` to hide it, also after
 * a button press.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { fontStyles } from '@/base/theme/theme';
import { Button } from '@/ui/buttons/Button';
import { useInsets } from '@/ui/pages/useInsets';
import { FontedText } from '@/ui/text/FontedText';
import { Modal, type ModalProps } from './Modal';

/**
 * These props are spread last on `Modal` and win over the values set here. An `onPressBackdrop`
 * replaces `clickHandler` for the backdrop, and a `customContainerStyle` replaces the bottom
 * padding.
 */
type Props = Partial<ModalProps> & {
  showModal?: boolean;
  title?: string;
  description?: string;
  children?: ReactNode;
  primaryButtonText?: string;
  /** Without one there is no secondary button. */
  secondaryButtonText?: string;
  /**
   * Both button handlers are called without the press event.
   */
  onPrimaryButtonPress?: () => void;
  onSecondaryButtonPress?: () => void;
  /** Called by the close cross, the backdrop or the hardware back button. */
  clickHandler?: () => void;
};

export function ValidationModal({
  showModal = false,
  title = 'Text',
  description = '',
  children,
  primaryButtonText = '',
  secondaryButtonText = '',
  onPrimaryButtonPress,
  onSecondaryButtonPress,
  clickHandler,
  ...rest
}: Props) {
  const { width, height } = useWindowDimensions();
  const { bottom } = useInsets();
  // At a width of 400 each button is at least 172 wide. Two take 344 of the 368 between the side
  // paddings, which leaves 24 to spread around them.
  const button = { minWidth: width * 0.43 };
  return (
    <Modal
      isVisible={showModal}
      onPressClose={clickHandler}
      onPressBackdrop={clickHandler}
      customContainerStyle={{ paddingBottom: bottom || width * 0.04 }}
      {...rest}
    >
      <View style={{ paddingHorizontal: width * 0.04, paddingTop: height * 0.02 }}>
        <FontedText role="heading" text={title} style={fontStyles.h2} />
        {!!description && <FontedText text={description} style={[fontStyles.body, { marginTop: width * 0.04 }]} />}
        {children}
        <View
          style={{
            marginTop: width * 0.08,
            flexDirection: secondaryButtonText ? 'row' : 'column',
            justifyContent: 'space-around',
          }}
        >
          {!!secondaryButtonText && (
            <Button
              primary={false}
              text={secondaryButtonText}
              testID="validationModal-secondary-btn"
              onPress={() => onSecondaryButtonPress?.()}
              style={button}
            />
          )}
          <Button
            text={primaryButtonText}
            testID="validationModal-primary-btn"
            onPress={() => onPrimaryButtonPress?.()}
            style={button}
          />
        </View>
      </View>
    </Modal>
  );
}
