import { log } from '@/base/log';
import { type Database, NotOpened, type Value } from '@/platform/database';

type Fields = Record<string, string | number | boolean | null | undefined>;

const bound = (value: Fields[string]): Value => {
  if (value === undefined || value === null) return null;
  return typeof value === 'boolean' ? Number(value) : String(value); // a numeric column converts the string itself
};
const group = (size: number) => `(${Array(size).fill('?').join(', ')})`;

/** A table with a row id beside the given columns. */
export function table<Row>(db: Database, name: string, columns: Record<string, string>) {
  const names = Object.keys(columns);
  const types = names.map((column) => `, ${column} ${columns[column]}`).join('');

  async function updateWhere(changes: Fields, where: string, ...values: Value[]) {
    const changed = Object.keys(changes);
    const unknown = changed.find((column) => column !== 'id' && !names.includes(column));
    if (unknown) throw new Error(`${name} has no column ${unknown}`);
    return db.run(
      `UPDATE ${name} SET ${changed.map((column) => `${column} = ?`).join(', ')} WHERE ${where}`,
      ...Object.values(changes).map(bound),
      ...values,
    );
  }

  return {
    create: () => db.run(`CREATE TABLE IF NOT EXISTS ${name} (id INTEGER PRIMARY KEY AUTOINCREMENT${types})`),

    read: (where = 'TRUE', ...values: Value[]) => db.all<Row>(`SELECT * FROM ${name} WHERE ${where}`, ...values),

    insert: (...rows: Fields[]) =>
      db.run(
        `INSERT OR REPLACE INTO ${name} (${names.join(', ')}) VALUES ${rows.map(() => group(names.length)).join(', ')}`,
        ...rows.flatMap((row) => names.map((column) => bound(row[column]))),
      ),

    update: (changes: Fields, id?: number) => updateWhere(changes, 'id = ?', id ?? null),
    updateWhere,
    remove: (id?: number | null) => db.run(`DELETE FROM ${name} WHERE id = ?`, id ?? null),
  };
}

// Failure handlers. The error itself is never logged: it may contain what the user typed.

export const noteUnopened = (operation: string) => (failure: unknown) => {
  if (!(failure instanceof NotOpened)) throw failure;
  log(`${operation} failed`);
};

export const failWith = (message: string) => (): never => {
  log(message);
  throw new Error(message);
};
