/*
 * Shows a promotion in one of two containers around the same content: a picture sheet when there
 * is an image, a plain modal otherwise. Visibility and the closing handlers pass through to either
 * container untouched, so the caller decides when it closes. Pressing the button only calls its
 * handler.
 */
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { textStyles } from '@/base/theme/textStyles';
import { fontStyles } from '@/base/theme/theme';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import type { PictureProps } from '@/ui/photos/Picture';
import { Modal } from '@/ui/sheets/Modal';
import { FontedText } from '@/ui/text/FontedText';
import { PictureSheet } from './PictureSheet';

type Props = {
  isVisible: boolean;
  title?: string;
  subtitle?: string;
  image?: PictureProps['source'];
  buttonTitle: string;
  bannerHandleButtonPress: () => void;
  onPressClose: () => void;
  /** Also called for the hardware back button. */
  onPressBackdrop: () => void;
};

/** A promotion chosen by the server. */
export function PromoBannerView({ image, title, subtitle, buttonTitle, bannerHandleButtonPress, ...sheet }: Props) {
  const { height } = useWindowDimensions();
  // Missing or empty texts are left out, and the button always remains. A long subtitle scrolls
  // within 30% of the window height, so it cannot push the button far down.
  const content = (
    <>
      {title ? <FontedText role="heading" text={title} style={fontStyles.h3} /> : null}
      {subtitle ? (
        <ScrollView nestedScrollEnabled style={{ maxHeight: height * 0.3 }}>
          <FontedText text={subtitle} style={styles.text} />
        </ScrollView>
      ) : null}
      <OrvantaButton isFullWidth text={buttonTitle} onPress={bannerHandleButtonPress} style={styles.button} />
    </>
  );
  if (!image)
    return (
      <Modal {...sheet}>
        <View style={styles.content}>{content}</View>
      </Modal>
    );
  // The picture is taller when no text needs the room: in a window 800 high it takes 320 with a
  // title or subtitle and 480 without.
  return (
    <PictureSheet {...sheet} label={title} picture={image} pictureHeight={height * (title || subtitle ? 0.4 : 0.6)}>
      {content}
    </PictureSheet>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 20, paddingBottom: 24, gap: 12 },
  text: textStyles.large,
  button: { marginTop: 8 },
});
