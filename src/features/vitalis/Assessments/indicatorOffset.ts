export const INDICATOR_SIZE = 16;

type Band = { min: number; max: number };

/** How far from its segment's left end the marker of a value stands. Above `limit`, where the scale is open, it takes the middle. */
export function indicatorOffset(value: number, { min, max }: Band, width: number, limit = Number.POSITIVE_INFINITY) {
  const free = Math.max(0, width - INDICATOR_SIZE);
  return value > limit ? free / 2 : Math.min(free, ((value - min) / (max - min)) * free);
}
