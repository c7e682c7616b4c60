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

/** The way in for a person's photo: taken or chosen, then cut to a square. */
export const ImageCropper = ({ onImageCropped, cameraPermissionText, galleryPickerText, ...rest }: Props) => (
  <PhotoPicker
    {...rest}
    settings={cropperDefaultConfig}
    onPicked={onImageCropped}
    access={{ camera: { title: cameraPermissionText }, gallery: { title: galleryPickerText } }}
  />
);
