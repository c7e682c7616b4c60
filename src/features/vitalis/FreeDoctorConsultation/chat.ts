import dayjs from 'dayjs';
import type { Socket } from 'socket.io-client';
import { createStore } from 'zustand/vanilla';
import type { PickedDocument } from '@/platform/documentPicker';
import type { PickedImage } from '@/platform/formFileTypes';
import { type ConsultationBooking, closeChat, incomingChatMessage, uploadFile } from '@/services/requests/telemedicine';
import { findDoctor, type Visitor } from './findDoctor';

const BOT = 'Bot';
const PATIENT = 2;

export type ChatMessage = {
  _id: number;
  /** The doctor and the bot are 1, the patient is 2. */
  user: { _id: number; name?: string };
  /** For a doctor's file this is its URL; for a patient's file, its name. */
  text?: string;
  /** A photo's URL or local URI. */
  image?: string;
  /** "DOCTOR_INFO", "ATTACHMENT" in any letter case, or the type of a text message. */
  type?: string;
  createdAt?: Date;
} & Partial<Pick<ConsultationBooking, 'doctorName' | 'doctorImageUrl' | 'doctorBmdcNo'>>;

export const isPatient = ({ user }: ChatMessage) => user._id === PATIENT;
export const isAttachment = ({ type }: ChatMessage) => type?.toUpperCase() === 'ATTACHMENT';

type Translate = (
  namespace: 'freedoctorconsultation',
  key: 'welcome_description' | 'welcome_to_chat',
) => string | undefined;

/** The welcome messages of every chat, newest first. */
export const getDefaultMessages = (translate: Translate): ChatMessage[] =>
  (['welcome_description', 'welcome_to_chat'] as const).map((key, index) => ({
    _id: 2 - index,
    user: { _id: 1, name: BOT },
    text: translate('freedoctorconsultation', key),
    type: 'TEXT',
    createdAt: new Date(),
  }));

type Chat = {
  /** Newest first. */
  messages: ChatMessage[];
  /** What the patient is typing. */
  draft: string;
  /** Set once a doctor has been found. */
  booking?: ConsultationBooking;
  /** Stays true while the socket reconnects. */
  hasConnected: boolean;
  /** The partner has ended or refused the socket, which will not reconnect. The chat is still to be closed. */
  isCutOff: boolean;
  isClosed: boolean;
  isBusy: boolean;
};

/** Whether nothing can reach the doctor any more. */
export const isOver = ({ isCutOff, isClosed }: Chat) => isCutOff || isClosed;

type Options = { visitor: Visitor; welcome: ChatMessage[]; onFail: () => void };

export type DoctorsChat = ReturnType<typeof openChat>;

/** A chat with a doctor, from the search to its end. */
export function openChat({ visitor, welcome, onFail }: Options) {
  const store = createStore<Chat>(() => ({
    messages: welcome,
    draft: '',
    hasConnected: false,
    isCutOff: false,
    isClosed: false,
    isBusy: false,
  }));
  const { getState, setState } = store;
  let lastId = welcome.length;
  let socket: Socket | undefined;
  let search: ReturnType<typeof findDoctor> | undefined;

  const add = (message: Omit<ChatMessage, '_id'>) =>
    setState(({ messages }) => ({ messages: [{ _id: ++lastId, ...message }, ...messages] }));

  function onDoctor(booking: ConsultationBooking, opened: Socket) {
    socket = opened;
    setState({ booking, isBusy: false });
    opened.on('connect', greet);
    // After a dropped line the socket stays active: it reconnects and sends what was written meanwhile.
    for (const event of ['disconnect', 'connect_error']) opened.on(event, () => setState({ isCutOff: !opened.active }));
    opened.on('INCOMING_CHAT_MESSAGE', receive);
    opened.on('INCOMING_CHAT_CLOSED', () => setState({ isClosed: true }));
  }

  /** Adds the doctor's info card after each connection, unless it is already the newest entry. */
  function greet() {
    setState({ hasConnected: true });
    const { booking, messages, isClosed } = getState();
    if (isClosed || messages[0]?.type === 'DOCTOR_INFO') return;
    const { doctorName, doctorImageUrl, doctorBmdcNo } = booking ?? {};
    const user = { _id: 1, name: BOT };
    add({ user, doctorName, doctorImageUrl, doctorBmdcNo, type: 'DOCTOR_INFO', createdAt: new Date() });
  }

  function receive(payload: unknown) {
    const { message, timestamp } = incomingChatMessage.read(payload).data;
    if (!message) return;
    const user = { _id: 1, name: getState().booking?.doctorName || BOT };
    const text = message.data.trim();
    if (message.type.toUpperCase() === 'IMAGE') return add({ user, image: text });
    const time = dayjs(timestamp);
    add({ user, text, type: message.type, createdAt: time.isValid() ? time.toDate() : new Date() });
  }

  function say(type: 'TEXT' | 'ATTACHMENT' | 'IMAGE', data: string, entry: Omit<ChatMessage, '_id' | 'user'>) {
    const { bookingID, doctorID } = getState().booking ?? {};
    add({ ...entry, user: { _id: PATIENT, name: type === 'IMAGE' ? undefined : '' } });
    socket?.emit('OUTGOING_MESSAGE_FOR_ORVANTA', { bookingID, doctorID, message: { data, type } });
  }

  /** Resolves to whether the file was sent to the doctor. */
  async function sendFile(attachment: Parameters<typeof uploadFile>[0], entry: Omit<ChatMessage, '_id' | 'user'>) {
    const { booking } = getState();
    if (!booking || isOver(getState())) return false;
    const { data } = await uploadFile(attachment, booking);
    const url = data.success && data.data.url;
    if (!url || isOver(getState())) return false;
    say(attachment.type, url, entry);
    return true;
  }

  return {
    store,
    start() {
      search = findDoctor({ type: 'CHAT', visitor, onDoctor, onBusy: () => setState({ isBusy: true }), onFail });
    },
    write: (draft: string) => setState({ draft }),
    /** Clears the draft at once, so that a second tap sends nothing. */
    send() {
      const { draft: text } = getState();
      if (!text || isOver(getState())) return;
      setState({ draft: '' });
      say('TEXT', text.trim(), { text });
    },
    sendDocument: (file: PickedDocument) =>
      sendFile(
        { type: 'ATTACHMENT', file },
        { text: file.name.split('.')[0], type: 'ATTACHMENT', createdAt: new Date() },
      ),
    sendPhoto: (file: PickedImage) => sendFile({ type: 'IMAGE', file }, { image: file.path }),
    dismissBusy: () => setState({ isBusy: false }),
    /** Closes the partner's chat, if one is open. Resolves to whether the chat is over. */
    async close() {
      if (!socket || getState().isClosed) return true;
      const { data } = await closeChat(getState().booking?.bookingID);
      if (!data.success) return false;
      setState({ isClosed: true });
      return true;
    },
    /** Call when the screen unmounts. */
    leave: () => search?.leave(),
  };
}
