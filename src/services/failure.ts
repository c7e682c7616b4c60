/** The body of an error response from the gateway's services. */
export type AuthErrorBody = {
  errors?: { errorCode?: string; desc?: string };
  message?: string;
  statusCode?: number;
};

/** The server's response to a failed request; undefined when there was none. */
export const responseOf = <Body = AuthErrorBody>(failure: unknown) =>
  (failure as { response?: { status: number; data?: Body } } | undefined)?.response;

/** Whether the request reached no server. Only then does advice to check the connection help. */
export const isConnectionFailure = (failure: unknown) =>
  (failure as { isAxiosError?: boolean } | undefined)?.isAxiosError === true && !responseOf(failure);
