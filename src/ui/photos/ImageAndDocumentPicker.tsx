import type { ReactNode } from 'react';
import { type PickedDocument, pickDocuments } from '@/platform/documentPicker';
import type { PickedImage } from '@/platform/formFileTypes';
import type { PhotoSource } from '@/platform/photoPickerTypes';
import { PhotoPicker } from './PhotoPicker/PhotoPicker';

export const cropperDefaultConfig = { width: 300, height: 300, cropping: false };

type Props = {
  isVisible: boolean;
  /** Called when the sheet must close without a photo. */
  closeModal: () => void;
  onImageCaptured?: (image: PickedImage) => void;
  /** The caller closes the sheet and validates types and sizes. */
  onDocumentSelected?: (documents: PickedDocument[]) => void;
  /** Called with the source of each photo. */
  preserveJourney?: (source: PhotoSource) => void;
  /** A new value opens that source at once, for another try. */
  resumeAction?: string | null;
  showCameraExitModal?: boolean;
  cameraPermissionText?: string;
  customGalleryPickerText?: string;
  customGetCameraErrorAccessText?: () => ReactNode;
  customGetGalleryErrorAccessText?: () => ReactNode;
};

/** The sheet for attachments: photos as they are, and files. */
export function ImageAndDocumentPicker({
  isVisible,
  closeModal,
  onImageCaptured,
  onDocumentSelected,
  preserveJourney,
  resumeAction,
  showCameraExitModal = true,
  cameraPermissionText,
  customGalleryPickerText,
  customGetCameraErrorAccessText,
  customGetGalleryErrorAccessText,
}: Props) {
  async function uploadFile() {
    const documents = await pickDocuments();
    if (documents.length) onDocumentSelected?.(documents);
  }
  return (
    <PhotoPicker
      isVisible={isVisible}
      closeModal={closeModal}
      settings={cropperDefaultConfig}
      onPicked={(image, source) => {
        if (!onImageCaptured) return;
        onImageCaptured(image);
        preserveJourney?.(source);
      }}
      access={{
        camera: { title: cameraPermissionText, body: customGetCameraErrorAccessText?.() },
        gallery: { title: customGalleryPickerText, body: customGetGalleryErrorAccessText?.() },
      }}
      asksBeforeLeaving={showCameraExitModal}
      canResume
      resumeAction={resumeAction}
      moreSource={{ text: 'Upload File', pick: uploadFile }}
    />
  );
}
