import type { Socket } from 'socket.io-client';
import { log } from '@/base/log';
import { type ConsultationBooking, createChatRoom, initConsultation } from '@/services/requests/telemedicine';
import type { ConsultationJourneyParams } from './journey';

/** How often to retry the booking before reporting that all doctors are busy, and when the timer starts. */
const patience = {
  CHAT: { everyMs: 180_000, times: 1, startsAtResponse: false },
  VIDEO: { everyMs: 199_800, times: 2, startsAtResponse: true },
};

export type Visitor = Pick<ConsultationJourneyParams, 'relationship' | 'associateId'> & { uuid?: string };

type Search = {
  type: keyof typeof patience;
  visitor: Visitor;
  /** Called when a doctor is booked and the partner's socket is opening. */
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
    log('initConsultation error:::'); // the error is not logged: it contains the session token
    return undefined;
  }
}

/**
 * Retries the booking until a doctor is assigned. Every booking reserves a doctor, so none is sent while one is
 * reserved.
 */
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
    /** Call when the patient leaves. */
    leave() {
      hasLeft = true;
      clearInterval(timer);
      socket?.off();
      socket?.close();
    },
  };
}
