import type { Socket } from 'socket.io-client';
import { type ConsultationBooking, createChatRoom, initConsultation } from '@/services/requests/telemedicine';
import type { ConsultationJourneyParams } from './journey';

/** How often to book again before the patient is told that all doctors are busy, and when the clock starts. */
const patience = {
  CHAT: { everyMs: 180_000, times: 1, startsAtResponse: false },
  VIDEO: { everyMs: 199_800, times: 2, startsAtResponse: true },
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
    return status === 200 && data.data?.doctorID ? data.data : undefined;
  } catch {
    console.log('initConsultation error:::'); // the failure holds the session's token
    return undefined;
  }
}

/** Books until a doctor is assigned. Every booking engages a doctor, so none is sent while one is held. */
export function findDoctor({ type, visitor, onDoctor, onBusy, onFail }: Search) {
  const { everyMs, times, startsAtResponse } = patience[type];
  let timer: ReturnType<typeof setInterval> | undefined;
  let socket: Socket | undefined;
  let hasDoctor = false;
  let hasLeft = false;
  const isSearching = () => !hasDoctor && !hasLeft;

  async function ask() {
    const booking = await book(type, visitor);
    if (!booking || !isSearching()) return;
    hasDoctor = true;
    try {
      socket = await createChatRoom(type === 'CHAT' ? booking : { jwtToken: booking.jwtToken });
      if (hasLeft) socket.close();
      else onDoctor(booking, socket);
    } catch {
      hasDoctor = false;
      if (!hasLeft) onFail();
    }
  }

  function startTimer() {
    if (hasLeft) return;
    let ticks = 0;
    timer = setInterval(async () => {
      const isLast = ++ticks >= times;
      if (isLast) clearInterval(timer);
      if (isSearching()) await ask();
      if (isLast && isSearching()) onBusy();
    }, everyMs);
  }

  const first = ask();
  if (startsAtResponse) void first.then(startTimer);
  else startTimer();
  return {
    /** The patient has left. */
    leave() {
      hasLeft = true;
      clearInterval(timer);
      socket?.off();
      socket?.close();
    },
  };
}
