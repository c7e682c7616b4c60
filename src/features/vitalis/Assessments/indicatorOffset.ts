export const INDICATOR_SIZE = 16;

type Band = { min: number; max: number };

/** The marker's offset from the left of its segment. Above `limit`, where the scale is open-ended, it is centred. */
export function indicatorOffset(value: number, { min, max }: Band, width: number, limit = Number.POSITIVE_INFINITY) {
  const free = Math.max(0, width - INDICATOR_SIZE);
  return value > limit ? free / 2 : Math.min(free, ((value - min) / (max - min)) * free);
}
