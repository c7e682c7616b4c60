const count = (event: string) => ({ event1to100: { [event]: { value: 1 } } });

/** Analytics counters sent with a click: started logins and rejected ones. */
export const LOGIN_EVENT = count('event56');
export const REFUSAL_EVENT = count('event17');
/** A registration was abandoned or rejected. */
export const EXIT_EVENT = count('event54');
