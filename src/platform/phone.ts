/** A phone needs no controls; phone.web.ts is the browser's stand-in. */
export const offer = (_controls: object) => {};
