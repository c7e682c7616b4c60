export type Device = {
  os: 'android' | 'ios';
  osVersion: string | number;
  buildNumber: string;
  brand?: string;
  model?: string;
};
