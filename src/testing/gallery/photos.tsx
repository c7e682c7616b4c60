/*
 * Tries out the image cropper, the picker and the photo confirmation, and shows what they return.
 * One state value says which of them is open. A picked image from the cropper or the picker takes
 * the same path through take and appears as a preview, while selected documents are only listed as
 * text.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { convertBase64StringToImg } from '@/base/images';
import type { PickedImage } from '@/platform/formFileTypes';
import { OrvantaButton } from '@/ui/buttons/OrvantaButton';
import { ImageAndDocumentPicker } from '@/ui/photos/ImageAndDocumentPicker';
import { ConfirmationModalProfilePhotoUpload } from '@/ui/photos/ImageCropper/ConfirmationModalProfilePhotoUpload';
import { ImageCropper } from '@/ui/photos/ImageCropper/ImageCropper';
import { Picture } from '@/ui/photos/Picture';
import { FontedText } from '@/ui/text/FontedText';

/**
 * The same three words label the buttons and are compared in the isVisible props, so a new word
 * needs both.
 */
type Open = 'cropper' | 'picker' | 'change';

export default function Photos() {
  const [open, setOpen] = useState<Open>();
  // Undefined means that no preview is rendered. An image without data is still shown as an
  // element, with an empty string given to the converter.
  const [image, setImage] = useState<PickedImage>();
  const [files, setFiles] = useState('');
  const close = () => setOpen(undefined);
  // Shared by the cropper and the picker. It closes whichever was open and replaces the previous
  // image.
  const take = (picked: PickedImage) => {
    close();
    setImage(picked);
  };
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {(['cropper', 'picker', 'change'] as const).map((name) => (
        <OrvantaButton key={name} text={name} onPress={() => setOpen(name)} />
      ))}
      {image && (
        <Picture source={convertBase64StringToImg(image.data ?? '')} contentFit="contain" style={styles.image} />
      )}
      <FontedText text={files} />
      <ImageCropper isVisible={open === 'cropper'} closeModal={close} onImageCropped={take} />
      <ImageAndDocumentPicker
        isVisible={open === 'picker'}
        closeModal={close}
        onImageCaptured={take}
        onDocumentSelected={(documents) => {
          close();
          // Each document becomes one line with name, type and size, such as "a.pdf
          // application/pdf 1200". A new selection replaces the old list.
          setFiles(documents.map(({ name, type, size }) => `${name} ${type} ${size}`).join('\n'));
        }}
      />
      <ConfirmationModalProfilePhotoUpload
        isVisible={open === 'change'}
        onPressClose={close}
        onPressBackdrop={close}
        onPressRemove={() => {
          // Removing clears the preview too. Choosing to change sets open straight to 'cropper',
          // which hides this confirmation and shows the cropper in one update.
          close();
          setImage(undefined);
        }}
        onPressChange={() => setOpen('cropper')}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { padding: 24, gap: 16 }, image: { width: 200, height: 200 } });
