// A server may send null for any field, omit it, or send a non-list for a list. Each request describes its
// response with these readers, and its type follows from them: what reaches a screen is what the type says.

import { withoutDigitCommas } from '@/base/digits';

export type Reader<Value> = {
  /** Whether the server has sent a value of this kind. */
  fits: (value: unknown) => boolean;
  read: (value: unknown) => Value;
  isRequired?: boolean;
};
/** The type of what a reader returns. */
export type Read<Of> = Of extends Reader<infer Value> ? Value : never;

const reader = <Value, Missing>(
  fits: (value: unknown) => boolean,
  read: (value: never) => Value,
  missing: (value: unknown) => Missing,
): Reader<Value | Missing> => ({ fits, read: (value) => (fits(value) ? read(value as never) : missing(value)) });

const absent = () => undefined;
const isTextOrNumber = (value: unknown) => typeof value === 'string' || Number.isFinite(value);
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Empty when missing. */
export const text: Reader<string> = reader(isTextOrNumber, String, () => '');

/** False when missing; `optional(flag)` distinguishes false from missing. */
export const flag: Reader<boolean> = reader(
  (value) => typeof value === 'boolean',
  Boolean,
  () => false,
);

/** Also from a text such as "1,500.50". Undefined when missing: an unknown amount is not 0. */
export const number: Reader<number | undefined> = reader((value) => Number.isFinite(toNumber(value)), toNumber, absent);

function toNumber(value: unknown) {
  if (typeof value === 'number') return value;
  return typeof value === 'string' && value.trim() ? Number(withoutDigitCommas(value)) : Number.NaN;
}

/** Unconverted: for ids, which are sent back, dates, which may be epoch milliseconds, and amounts with words. */
export const textOrNumber: Reader<string | number | undefined> = reader(
  isTextOrNumber,
  (value: string | number) => value,
  absent,
);

/** Undefined for any text but these. */
export const oneOf = <const Choice extends string>(...choices: Choice[]): Reader<Choice | undefined> =>
  reader(
    (value) => choices.includes(value as Choice),
    (value: Choice) => value,
    absent,
  );

/** Any value, for code that validates it itself. */
export const anything: Reader<unknown> = { fits: (value) => value != null, read: (value) => value };

/** Empty when missing. Entries of another kind, and those that lack a required field, are left out. */
export const list = <Item>(item: Reader<Item>): Reader<NonNullable<Item>[]> =>
  reader(
    Array.isArray,
    (items: unknown[]) => items.filter(item.fits).map(item.read) as NonNullable<Item>[],
    () => [],
  );

/** For lists whose positions have a meaning: a missing entry keeps its place and reads like an empty one. */
export const positions = <Item>(item: Reader<Item>) => list({ ...item, fits: () => true });

/** A record whose keys the server chooses. */
export const dictionary = <Entry>(entry: Reader<Entry>): Reader<Record<string, Entry>> =>
  reader(
    isRecord,
    (entries: object) => Object.fromEntries(Object.entries(entries).map(([key, value]) => [key, entry.read(value)])),
    () => ({}),
  );

type Fields = Record<string, Reader<unknown>>;
type Flat<Shape> = { [Key in keyof Shape]: Shape[Key] };
type RecordOf<Of extends Fields> = Flat<
  { [Key in keyof Of as undefined extends Read<Of[Key]> ? never : Key]: Read<Of[Key]> } & {
    [Key in keyof Of as undefined extends Read<Of[Key]> ? Key : never]?: Read<Of[Key]>;
  }
>;

const isGiven = ({ fits }: Reader<unknown>, value: unknown) => value !== '' && fits(value);

/**
 * A missing record reads like an empty one. Fields that are not named stay, for records that are sent back.
 * With `anyOf`, a record that has none of those fields counts as missing: there is nothing to show or use.
 */
export function record<Of extends Fields>(fields: Of, anyOf?: readonly (keyof Of)[]): Reader<RecordOf<Of>> {
  const named = Object.entries(fields);
  const needed = named.filter(([, field]) => field.isRequired);
  const content = anyOf && named.filter(([key]) => anyOf.includes(key));
  return {
    isRequired: needed.length > 0,
    fits: (value) =>
      isRecord(value) &&
      needed.every(([key, field]) => field.fits(value[key])) &&
      (content?.some(([key, field]) => isGiven(field, value[key])) ?? true),
    read(value) {
      const tidy = isRecord(value) ? { ...value } : {};
      for (const [key, field] of named) {
        tidy[key] = field.read(tidy[key]);
        if (tidy[key] === undefined) delete tidy[key];
      }
      return tidy as RecordOf<Of>;
    },
  };
}

/** Undefined when missing, so that a default such as `= ''` catches null too. */
export const optional = <Value>({ fits, read }: Reader<Value>): Reader<Value | undefined> => reader(fits, read, absent);

/** Null stays null: for fields that go back to the server as they came. */
export const nullable = <Value>({ fits, read }: Reader<Value>): Reader<Value | null | undefined> =>
  reader(fits, read, (value) => (value === null ? null : undefined));

/** Without it, the record around it counts as missing: a list leaves that out, and a request fails. */
export const required = <Value>({ fits, read }: Reader<Value>): Reader<NonNullable<Value>> => ({
  isRequired: true,
  ...reader(
    (value) => isGiven({ fits, read }, value),
    read as (value: unknown) => NonNullable<Value>,
    () => {
      throw new Error('The response lacks its content');
    },
  ),
});
