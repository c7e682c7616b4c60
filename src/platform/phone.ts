/** A phone needs no controls; phone.web.ts is the browser's stand-in. */
export const exposeOnPhone = (_controls: object) => {};

/** In development React shows the error itself. */
export const reportRenderFailure = (_message: string) => {};
