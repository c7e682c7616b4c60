/*
 * Gives the collapsing step header a fixed look of its own: test IDs, a fading counter and a
 * compact scale that is smaller on Android.
 */
import { device } from '@/platform/device';
import { CollapsingStepHeader, type CollapsingStepHeaderProps } from './CollapsingHeader/CollapsingStepHeader';

const look = {
  titleID: 'headerWithStepsAnimated-title-text',
  counterID: 'headerWithStepsAnimated-counter-text',
  counterFades: true,
  compactScale: device.os === 'android' ? 0.75 : 0.8,
};

export const HeaderWithStepsAnimated = (props: CollapsingStepHeaderProps) => (
  <CollapsingStepHeader {...props} look={look} />
);
