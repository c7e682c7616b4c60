const listeners = new Set<() => void>();
let changes = 0;

/** Whatever holds a user's data in memory drops it in such a listener. Returns what ends the subscription. */
export function onUserChange(drop: () => void) {
  listeners.add(drop);
  return () => void listeners.delete(drop);
}

/** Every login and every logout passes through here. */
export function announceUserChange() {
  changes += 1;
  for (const drop of [...listeners]) drop();
}

/** The function that it returns tells whether nobody has logged in or out since. */
export function watchUser() {
  const atStart = changes;
  return () => changes === atStart;
}
