import { createHash } from 'node:crypto';

const isLeaf = (value: unknown) => value === null || typeof value !== 'object';

/** Transforms one value of a JSON body; `undefined` omits it. `isDrawn` is true for a random quarter of the fields. */
const changes = {
  nullLeaves: (value) => (isLeaf(value) ? null : value),
  missingLeaves: (value) => (isLeaf(value) ? undefined : value),
  nullLists: (value) => (Array.isArray(value) ? null : value),
  listsAsObjects: (value) => (Array.isArray(value) ? {} : value),
  nullItems: (value) => (Array.isArray(value) ? [null, ...value] : value),
  someNulls: (value, isDrawn) => (isDrawn ? null : value),
} satisfies Record<string, (value: unknown, isDrawn: boolean) => unknown>;

export type Spoiling = {
  /** With 'error', 'offline' and 'webPage' the request never reaches the service; with the others it takes effect. */
  spoil?: 'error' | 'offline' | 'webPage' | 'empty' | 'noContent' | keyof typeof changes;
  /** For 'someNulls': the same seed picks the same fields of the same path, in whatever order the requests come. */
  seed?: number;
  /** Names of fields that stay as they are, with everything in them. */
  keep?: string[];
};

const portal = `<!doctype html><html lang="en"><meta charset="utf-8"><title>Free Wi-Fi</title>
<h1>Welcome to Free Wi-Fi</h1><form><button>Accept the terms and connect</button></form></html>`;

/** The substitute response for a request that never reaches the service. */
export function failureOf({ spoil }: Spoiling) {
  if (spoil === 'error') return Response.json({ message: 'Internal Server Error' }, { status: 500 });
  if (spoil === 'webPage') return new Response(portal, { headers: { 'Content-Type': 'text/html; charset=utf-8' } });
  return undefined;
}

export async function spoiled(response: Response, path: string, { spoil, seed = 0, keep = [] }: Spoiling) {
  if (spoil === 'empty') return Response.json({});
  if (spoil === 'noContent') return new Response(null, { status: 204 });
  if (!spoil || !(spoil in changes) || !response.headers.get('Content-Type')?.includes('json')) return response;
  const change = changes[spoil as keyof typeof changes];

  function inside(value: unknown, trail: string): unknown {
    if (isLeaf(value)) return value;
    if (Array.isArray(value))
      return value
        .map((item, index) => change(inside(item, `${trail}.${index}`), false))
        .filter((item) => item !== undefined);
    return Object.fromEntries(
      Object.entries(value as object).map(([name, field]) => {
        if (keep.includes(name)) return [name, field];
        const place = `${trail}.${name}`;
        const isDrawn = createHash('sha1').update(place).digest().readUInt8(0) < 64;
        return [name, change(inside(field, place), isDrawn)];
      }),
    );
  }
  const body = change(inside(await response.json(), `${seed} ${path}`), false);
  return Response.json(body ?? null, { status: response.status });
}
