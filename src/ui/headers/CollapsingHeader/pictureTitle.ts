/*
 * Gives picture headers shared test IDs and a smaller collapsed title on Android.
 */
import { device } from '@/platform/device';

export const pictureTitle = {
  titleID: 'headerWithStepsAnimated-title-text',
  counterID: 'headerWithStepsAnimated-counter-text',
  compactScale: device.os === 'android' ? 0.6 : 0.8,
};
