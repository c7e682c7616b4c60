import type { ReactNode } from 'react';
import { BiometricsProvider, useBiometrics } from '@/state/BiometricsProvider';

/** Renders the page once the biometrics type is known; before that its buttons would do nothing. */
export const KnownSensor = ({ children }: { children: ReactNode }) => (
  <BiometricsProvider>
    <Known>{children}</Known>
  </BiometricsProvider>
);

const Known = ({ children }: { children: ReactNode }) => (useBiometrics().isBiometricsLoading ? null : children);
