/** Counted when a registration is given up or refused. */
export const EXIT_EVENT = { event1to100: { event54: { value: 1 } } };
