import type { Device } from './deviceTypes';

/** The browser simulates an Android phone. */
export const device: Device = {
  os: 'android',
  osVersion: 35,
  release: '15',
  version: '1.0.0',
  buildNumber: '1',
  brand: 'Browser',
  model: 'Preview',
};
