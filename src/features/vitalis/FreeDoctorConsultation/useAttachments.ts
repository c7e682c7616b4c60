/*
 * Keeps the picker's visibility, the photo under preview and its source, and routes what the
 * member picks to the chat. A document is checked and sent at once, whereas a photo is checked,
 * then held until `sendPhoto` or `drop`. Both uploads go through `send`, which shares one
 * `oneAtATime` guard.
 */
import { useState } from 'react';
import { logs } from '@/base/log';
import type { PickedDocument } from '@/platform/documentPicker';
import type { PickedImage } from '@/platform/formFileTypes';
import type { PhotoSource } from '@/platform/photoPickerTypes';
import { useOneAtATime } from '@/state/hooks/useOneAtATime';
import { useLocalization } from '@/state/LocalizationProvider';
import { showErrorToast } from '@/ui/feedback/OrvantaToast/OrvantaToast';
import { refusalOf } from './attachments';
import type { DoctorsChat } from './chat';

const REFUSAL_MS = 5000;

/** Picks documents and photos and sends them to the doctor. */
export function useAttachments(chat: DoctorsChat) {
  const { translate } = useLocalization();
  const oneAtATime = useOneAtATime();
  const [isPicking, setIsPicking] = useState(false);
  const [photo, setPhoto] = useState<PickedImage>();
  /** The last photo's source: the picker reopens it if the photo is discarded. */
  const [source, setSource] = useState<PhotoSource>();

  // Closes the picker whether or not there is a reason to refuse, so the callers don't have to. An
  // empty reason means that the file is accepted.
  function isRefused(reason: ReturnType<typeof refusalOf>) {
    setIsPicking(false);
    if (!reason) return false;
    const text1 = translate('freedoctorconsultation', reason) ?? '';
    showErrorToast(text1, REFUSAL_MS);
    return true;
  }

  const send = (work: () => Promise<boolean>) =>
    oneAtATime(async () => {
      // The catch comes before the check, so a rejected upload is logged instead of leaving `send`
      // as an error.
      const isSent = await work().catch(logs('Error while uploading the document'));
      if (!isSent) showErrorToast(translate('freedoctorconsultation', 'file_error'));
    });

  return {
    attach: () => setIsPicking(true),
    /** Previewed full-screen until it is sent or discarded. */
    photo,
    // Leaves `source` as it is, unlike a finished send, which clears both.
    drop: () => setPhoto(undefined),
    // The cleanup runs after a failure too, so a photo that could not be sent has to be picked
    // again.
    sendPhoto: () =>
      photo &&
      send(() => chat.sendPhoto(photo)).finally(() => {
        setSource(undefined);
        setPhoto(undefined);
      }),
    picker: {
      isVisible: isPicking,
      closeModal: () => setIsPicking(false),
      // Takes only the first document. An empty selection leaves `file` undefined and is ignored,
      // with the picker still open.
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
