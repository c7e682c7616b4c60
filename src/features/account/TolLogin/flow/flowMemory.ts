type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Merges in place, key by key, so that everyone who holds the record sees it. The patch stays as it is. */
export function mergeInto(kept: Fields, patch: Fields | undefined) {
  for (const [key, value] of Object.entries(patch ?? {})) {
    if (key === '__proto__') continue;
    if (!isRecord(value)) kept[key] = value;
    else {
      if (!isRecord(kept[key])) kept[key] = {};
      mergeInto(kept[key] as Fields, value);
    }
  }
}
