import type { Socket } from 'socket.io-client';
import { createStore } from 'zustand/vanilla';
import type { ConsultationBooking } from '@/services/requests/telemedicine';
import { findDoctor, type Visitor } from './findDoctor';

type Call = {
  /** Set once a doctor has been found. */
  booking?: ConsultationBooking;
  isBusy: boolean;
  isMeeting: boolean;
  hasEnded: boolean;
};

/** The meeting's room name, which the doctor uses too. */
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
    // Ring again after a reconnect, unless the call has ended.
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
    /** Call when the meeting is over. */
    end() {
      signal('PATIENT_CALL_CANCELLED');
      setState({ hasEnded: true, isMeeting: false });
    },
    /** Call when the screen unmounts. Notifies a doctor who is in the meeting. */
    leave() {
      if (getState().isMeeting) signal('PATIENT_CALL_CANCELLED');
      search?.leave();
    },
  };
}
