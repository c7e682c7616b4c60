import { useState } from 'react';
import type { PickedDocument } from '@/platform/documentPicker';
import type { PickedImage } from '@/platform/formFileTypes';
import type { PhotoSource } from '@/platform/photoPickerTypes';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { OrvantaToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { refusalOf } from './attachments';
import type { DoctorsChat } from './chat';

const REFUSAL_MS = 5000;

/** Documents and photos for the doctor, from the picker's sheet to the chat. */
export function useAttachments(chat: DoctorsChat) {
  const { translate } = useLocalization();
  const oneAtATime = useOneAtATime();
  const [isPicking, setIsPicking] = useState(false);
  const [photo, setPhoto] = useState<PickedImage>();
  /** Where the last photo came from: the picker opens that source again after a photo that was not sent. */
  const [source, setSource] = useState<PhotoSource>();

  function isRefused(reason: ReturnType<typeof refusalOf>) {
    setIsPicking(false);
    if (!reason) return false;
    const text1 = translate('freedoctorconsultation', reason) ?? '';
    OrvantaToast.show({ type: 'error', text1, visibilityTime: REFUSAL_MS });
    return true;
  }

  const send = (work: () => Promise<boolean>) =>
    oneAtATime(async () => {
      const isSent = await work().catch(() => console.log('Error while uploading the document'));
      if (!isSent) OrvantaToast.show({ type: 'error', text1: translate('freedoctorconsultation', 'file_error') ?? '' });
    });

  return {
    attach: () => setIsPicking(true),
    /** Fills the whole screen until it is sent or dropped. */
    photo,
    drop: () => setPhoto(undefined),
    sendPhoto: () =>
      photo &&
      send(() => chat.sendPhoto(photo)).finally(() => {
        setSource(undefined);
        setPhoto(undefined);
      }),
    picker: {
      isVisible: isPicking,
      closeModal: () => setIsPicking(false),
      onDocumentSelected([file]: PickedDocument[]) {
        if (file && !isRefused(refusalOf('document', file))) send(() => chat.sendDocument(file));
      },
      onImageCaptured(image: PickedImage) {
        if (!isRefused(refusalOf('photo', { type: image.mime, size: image.size }))) setPhoto(image);
      },
      resumeAction: source,
      preserveJourney: setSource,
    },
  };
}
