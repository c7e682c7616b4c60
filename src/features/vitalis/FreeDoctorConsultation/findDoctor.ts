import type { Socket } from 'socket.io-client';
import { onReachability } from '../../../platform/network';
import { type ConsultationBooking, createChatRoom, initConsultation } from '../../../services/requests/telemedicine';
import type { ConsultationJourneyParams } from './journey';

/** When to ask again, and after how many times the patient is told that all doctors are busy. */
const patience = {
  CHAT: { everyMs: 180_000, times: 1 },
  VIDEO: { everyMs: 199_800, times: 2 },
};

export type Visitor = Pick<ConsultationJourneyParams, 'relationship' | 'associateId'> & { uuid?: string };

type Search = {
  type: keyof typeof patience;
  visitor: Visitor;
  /** A doctor is booked, and the socket to the partner opens. */
  onDoctor: (booking: ConsultationBooking, socket: Socket) => void;
  onBusy: () => void;
  onFail: () => void;
};

async function book(type: Search['type'], { uuid, relationship, associateId }: Visitor) {
  const isMyself = relationship?.toUpperCase() === 'MYSELF';
  try {
    const { status, data } = await initConsultation(uuid, isMyself ? null : associateId, type);
    return status === 200 && data?.data?.doctorID ? (data.data as ConsultationBooking) : undefined;
  } catch {
    console.log('initConsultation error:::'); // the failure holds the session's token
    return undefined;
  }
}

/** Looks for a doctor until one has answered. One who is booked later takes the place of one who has not. */
export function findDoctor({ type, visitor, onDoctor, onBusy, onFail }: Search) {
  const { everyMs, times } = patience[type];
  let timer: ReturnType<typeof setInterval> | undefined;
  let socket: Socket | undefined;
  let isOver = false;

  async function ask() {
    const booking = await book(type, visitor);
    if (!booking || isOver) return false;
    try {
      const opened = await createChatRoom(type === 'CHAT' ? booking : { jwtToken: booking.jwtToken });
      if (isOver) {
        opened.close();
        return false;
      }
      hangUp();
      socket = opened;
      onDoctor(booking, opened);
      return true;
    } catch {
      onFail();
      return false;
    }
  }

  function askAgainLater() {
    let asked = 0;
    isOver = false;
    clearInterval(timer);
    timer = setInterval(async () => {
      asked += 1;
      const isLast = asked >= times;
      if (isLast) clearInterval(timer);
      if (await ask()) clearInterval(timer);
      else if (isLast && !isOver) onBusy();
    }, everyMs);
  }

  function hangUp() {
    socket?.off();
    socket?.close();
  }
  function settle() {
    isOver = true;
    clearInterval(timer);
  }

  let isOffline = false;
  /** Who was offline has not been heard yet: that is no time to wait. */
  const stopListening = onReachability(({ isConnected }) => {
    if (isConnected === null) return; // the phone does not know yet
    if (isConnected && isOffline && !socket) void ask();
    isOffline = !isConnected;
  });

  void ask();
  askAgainLater();
  return {
    /** The patient goes on waiting. */
    askAgainLater,
    /** The doctor has answered. */
    settle,
    /** The patient has left. */
    leave() {
      stopListening();
      settle();
      hangUp();
    },
  };
}
