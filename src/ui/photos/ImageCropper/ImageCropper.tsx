import type { PickedImage } from '@/platform/formFileTypes';
import { PhotoPicker } from '../PhotoPicker/PhotoPicker';

export const cropperDefaultConfig = { width: 300, height: 300, cropping: true };

type Props = {
  isVisible: boolean;
  /** Called when the sheet must close without a photo. */
  closeModal: () => void;
  /** Its caller closes the sheet. */
  onImageCropped: (image: PickedImage) => void;
  cameraPermissionText?: string;
  galleryPickerText?: string;
};

/** Lets the user take or choose a person's photo and crop it to a square. */
export const ImageCropper = ({ onImageCropped, cameraPermissionText, galleryPickerText, ...rest }: Props) => (
  <PhotoPicker
    {...rest}
    settings={cropperDefaultConfig}
    onPicked={onImageCropped}
    access={{ camera: { title: cameraPermissionText }, gallery: { title: galleryPickerText } }}
  />
);
