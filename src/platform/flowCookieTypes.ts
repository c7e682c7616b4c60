export type FlowRequest = {
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string;
  /** Sent as it is, in place of the platform's own cookies. */
  cookie?: string;
};
