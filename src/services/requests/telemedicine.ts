import type { Socket } from 'socket.io-client';
import type { PickedDocument } from '../../platform/documentPicker';
import { withFile } from '../../platform/formFile';
import type { PickedImage } from '../../platform/formFileTypes';
import { getUrl } from '../endpoints';
import { postData } from '../httpClient';
import { call } from './call';

type Id = string | number;

/** One chat or one call with a doctor of the telemedicine partner. */
export type ConsultationBooking = {
  /** Of a chat. */
  bookingID?: Id;
  /** Of a call. */
  orderID?: Id;
  doctorID: Id;
  /** Lets the patient in at the partner's servers. */
  jwtToken: string;
  doctorName?: string | null;
  doctorImageUrl?: string | null;
  doctorBmdcNo?: string | null;
  /** The partner's servers for this consultation, where they are not the usual ones. */
  chatUrl?: string | null;
  videoUrl?: string | null;
};

/** The account holder as a patient has the id null. An answer without a doctor means that none is free. */
export const initConsultation = (
  userId: string | undefined,
  associateId: Id | null | undefined,
  type: 'CHAT' | 'VIDEO' = 'CHAT',
) =>
  call<{ data?: Partial<ConsultationBooking> | null }>('POST', 'zaynaxService', 'initConsultation', {
    body: { userId, type, associateId },
  });

export const closeChat = (appointmentId: ConsultationBooking['bookingID']) =>
  call<{ success: boolean }>('PUT', 'zaynaxService', 'closeChat', { body: { appointmentId } });

type Attachment = { type: 'ATTACHMENT'; file: PickedDocument } | { type: 'IMAGE'; file: PickedImage };
type Room = Pick<ConsultationBooking, 'jwtToken' | 'chatUrl'>;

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
  return postData(url, form, { headers });
}

/** Opens the partner's socket, which connects by itself, and again when the connection was lost. */
export async function createChatRoom({ jwtToken, chatUrl }: Room): Promise<Socket> {
  const { io } = await import('socket.io-client');
  const address = chatUrl || getUrl('zaynaxService', 'initSocketConnection');
  const socket = io(`${address}?auth=${encodeURIComponent(jwtToken)}`, { transports: ['websocket'], forceNew: true });
  for (const event of ['connect_error', 'error']) socket.on(event, () => console.log(`Socket Error::: ${event}`));
  return socket;
}
