import type { ReactNode } from 'react';
import { BiometricsProvider, useBiometrics } from '@/state/BiometricsProvider';

/** The page is there once the phone has told what sensor it has; until then its buttons would do nothing. */
export const KnownSensor = ({ children }: { children: ReactNode }) => (
  <BiometricsProvider>
    <Known>{children}</Known>
  </BiometricsProvider>
);

const Known = ({ children }: { children: ReactNode }) => (useBiometrics().isBiometricsLoading ? null : children);
