const listeners = new Set<() => void>();
let changes = 0;

/** Code that holds user data in memory clears it in such a listener. Returns the unsubscribe function. */
export function onUserChange(drop: () => void) {
  listeners.add(drop);
  return () => void listeners.delete(drop);
}

/** Every login and every logout passes through here. */
export function announceUserChange() {
  changes += 1;
  for (const drop of [...listeners]) drop();
}

/** The returned function is true as long as nobody has logged in or out since this call. */
export function watchUser() {
  const atStart = changes;
  return () => changes === atStart;
}

/** For requests that bypass `axiosPrivate`: like its own, they never settle after a login or logout. */
export function forSameUser<Result>(request: Promise<Result>) {
  const isSameUser = watchUser();
  return request.finally(() => isSameUser() || new Promise(() => {}));
}
