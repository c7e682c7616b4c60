const count = (event: string) => ({ event1to100: { [event]: { value: 1 } } });

/** What the analytics count beside a click: logins that were started, and refused ones. */
export const LOGIN_EVENT = count('event56');
export const REFUSAL_EVENT = count('event17');
/** A registration was given up or refused. */
export const EXIT_EVENT = count('event54');
