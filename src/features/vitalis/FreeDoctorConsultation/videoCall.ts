import type { Socket } from 'socket.io-client';
import { createStore } from 'zustand/vanilla';
import type { ConsultationBooking } from '@/services/requests/telemedicine';
import { findDoctor, type Visitor } from './findDoctor';

type Call = {
  /** Once a doctor has been found. */
  booking?: ConsultationBooking;
  isBusy: boolean;
  isMeeting: boolean;
  hasEnded: boolean;
};

/** Names the meeting, also for the doctor. */
export const roomOf = ({ doctorID, orderID }: ConsultationBooking) => `${doctorID}${orderID ?? ''}`;

type Options = { visitor: Visitor; onFail: () => void };

/** A video call with a doctor, from the search to its end. */
export function openCall({ visitor, onFail }: Options) {
  const store = createStore<Call>(() => ({ isBusy: false, isMeeting: false, hasEnded: false }));
  const { getState, setState } = store;
  let socket: Socket | undefined;
  let search: ReturnType<typeof findDoctor> | undefined;

  function signal(event: 'PATIENT_OUTGOING_CALL' | 'PATIENT_CALL_CANCELLED') {
    const { booking } = getState();
    if (booking) socket?.emit(event, { orderID: booking.orderID, roomID: roomOf(booking) });
  }

  function onDoctor(booking: ConsultationBooking, opened: Socket) {
    socket = opened;
    setState({ booking, isBusy: false });
    // A connection that comes back rings again, but not after the call.
    opened.on('connect', () => !getState().hasEnded && signal('PATIENT_OUTGOING_CALL'));
    opened.on('DOCTOR_CALL_ACCEPTED', () => !getState().hasEnded && setState({ isMeeting: true }));
    opened.on('DOCTOR_CALL_REJECTED', () => setState({ isMeeting: false }));
  }

  return {
    store,
    start() {
      search = findDoctor({ type: 'VIDEO', visitor, onDoctor, onBusy: () => setState({ isBusy: true }), onFail });
    },
    dismissBusy: () => setState({ isBusy: false }),
    /** The meeting is over. */
    end() {
      signal('PATIENT_CALL_CANCELLED');
      setState({ hasEnded: true, isMeeting: false });
    },
    /** The page is gone. A doctor who sits in the meeting learns it. */
    leave() {
      if (getState().isMeeting) signal('PATIENT_CALL_CANCELLED');
      search?.leave();
    },
  };
}
