import type { ComponentType } from 'react';

/** What features still to come show on the home tab. Each fills its place here, and draws nothing until then. */
type Slots = {
  /** Sehri and iftar, prayer times and the tasbih. */
  RamadanWidget?: ComponentType<{ hasRamadanCard: boolean }>;
};

export const slots: Slots = {};
