export type Device = {
  os: 'android' | 'ios';
  osVersion: string | number;
  /** The system's version as people know it; only where the brand is known too. */
  release?: string;
  /** The app's version. */
  version: string;
  buildNumber: string;
  brand?: string;
  model?: string;
};
