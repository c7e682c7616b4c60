import type { Socket } from 'socket.io-client';
import { logs } from '@/base/log';
import type { PickedDocument } from '@/platform/documentPicker';
import { withFile } from '@/platform/formFile';
import type { PickedImage } from '@/platform/formFileTypes';
import { getUrl } from '../endpoints';
import { postData } from '../httpClient';
import { call } from './call';
import { flag, nullable, optional, type Read, record, required, text, textOrNumber } from './readers';

type Id = string | number;

const consultationBooking = record({
  /** Set for a chat. */
  bookingID: nullable(textOrNumber),
  /** Set for a call. */
  orderID: nullable(textOrNumber),
  doctorID: required(textOrNumber),
  /** Authenticates the patient with the partner's servers. */
  jwtToken: text,
  doctorName: text,
  doctorImageUrl: optional(text),
  doctorBmdcNo: text,
  /** The partner's servers for this consultation, where they are not the usual ones. */
  chatUrl: optional(text),
  videoUrl: optional(text),
});
/** One chat or one call with a doctor of the telemedicine partner. */
export type ConsultationBooking = Read<typeof consultationBooking>;

/** The payload of "INCOMING_CHAT_MESSAGE". A message without content reads as none. */
export const incomingChatMessage = record({
  data: record({ message: optional(record({ type: text, data: required(text) })), timestamp: textOrNumber }),
});

/** The patient id is null for the account holder. A response without a doctor means that none is available. */
export const initConsultation = (
  userId: string | undefined,
  associateId: Id | null | undefined,
  type: 'CHAT' | 'VIDEO' = 'CHAT',
) =>
  call('POST', 'zaynaxService', 'initConsultation', {
    body: { userId, type, associateId },
    read: record({ data: optional(consultationBooking) }),
  });

export const closeChat = (appointmentId: ConsultationBooking['bookingID']) =>
  call('PUT', 'zaynaxService', 'closeChat', { body: { appointmentId }, read: record({ success: flag }) });

type Attachment = { type: 'ATTACHMENT'; file: PickedDocument } | { type: 'IMAGE'; file: PickedImage };
type Room = Pick<ConsultationBooking, 'jwtToken' | 'chatUrl'>;

const uploadedFile = record({ success: flag, data: record({ url: text }) });

/** The partner knows nothing of the app's session: its token is the whole authorization. */
export async function uploadFile({ type, file }: Attachment, { jwtToken, chatUrl }: Room) {
  const form = new FormData();
  form.append('type', type);
  await withFile(
    form,
    'file',
    type === 'ATTACHMENT'
      ? { path: file.uri, name: file.name, mime: file.type }
      : { path: file.path, name: `Img_${Date.now()}`, mime: file.mime },
  );
  const url = chatUrl
    ? `${chatUrl}${getUrl('zaynaxService', 'dynamicUploadPath')}`
    : getUrl('zaynaxService', 'uploadFile');
  const headers = { 'Content-Type': 'multipart/form-data', Authorization: jwtToken };
  const response = await postData(url, form, { headers });
  return { ...response, data: uploadedFile.read(response.data) };
}

/** Opens the partner's socket, which connects by itself, and again when the connection was lost. */
export async function createChatRoom({ jwtToken, chatUrl }: Room): Promise<Socket> {
  const { io } = await import('socket.io-client');
  const address = chatUrl || getUrl('zaynaxService', 'initSocketConnection');
  const socket = io(`${address}?auth=${encodeURIComponent(jwtToken)}`, { transports: ['websocket'], forceNew: true });
  for (const event of ['connect_error', 'error']) socket.on(event, logs(`Socket Error::: ${event}`));
  return socket;
}
