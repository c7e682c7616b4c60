/**
 * The app's only way to the console. `detail` is a status or a code, never a failure object: that carries the
 * request's token and body.
 */
export function log(text: string, ...detail: [detail?: string | number]) {
  // biome-ignore lint/style/noRestrictedGlobals: every other module logs through this function
  console.log(text, ...detail);
}

/** A callback that logs `text` and ignores its arguments, as in `.catch(logs('The name was not stored.'))`. */
export const logs = (text: string) => () => log(text);
