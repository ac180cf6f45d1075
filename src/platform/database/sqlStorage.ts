/*
 * Keeps the rows of all files in two SQL tables, with headers and values as JSON text. Queries run
 * one at a time over a shared connection, which the first of them opens and which creates the
 * tables that are missing. When an error tells of a damaged database, the whole database is
 * discarded and the same work runs once more on a new one; other errors go to the caller.
 */
import { createQueue } from './queue';
import type { FileHeader, Row, RowStorage } from './storage';

export type SqlValue = string | number | null;

export interface SqlDriver {
  run(sql: string, values: SqlValue[]): Promise<unknown>;
  all<T>(sql: string, values: SqlValue[]): Promise<T[]>;
}

export interface SqlSource {
  open(): Promise<SqlDriver>;
  /** Deletes the database file. */
  discard(): Promise<void>;
}

const tables = [
  'CREATE TABLE IF NOT EXISTS files (name TEXT PRIMARY KEY, header TEXT NOT NULL)',
  `CREATE TABLE IF NOT EXISTS records (
    id INTEGER PRIMARY KEY AUTOINCREMENT,
    file TEXT NOT NULL, type TEXT NOT NULL, key TEXT, value TEXT NOT NULL
  )`,
  'CREATE UNIQUE INDEX IF NOT EXISTS record_keys ON records (file, type, key)',
];

/**
 * Goes by the message text, such as "file is not a database" or "database disk image is
 * malformed".
 */
const isDamage = (error: unknown) => /not a database|malformed/i.test(String(error));

/** All files share one database with two tables. */
export function createSqlStorage(source: SqlSource): RowStorage {
  // One connection serves all files: nothing may come between BEGIN and COMMIT.
  const inTurn = createQueue();
  let opened: Promise<SqlDriver> | undefined;

  async function open() {
    const sql = await source.open();
    for (const table of tables) await sql.run(table, []);
    return sql;
  }

  async function connected<T>(work: (sql: SqlDriver) => Promise<T>): Promise<T> {
    opened ??= open();
    // A failed opening is not kept, so the next query opens again.
    opened.catch(() => (opened = undefined));
    return work(await opened);
  }

  const query = <T>(work: (sql: SqlDriver) => Promise<T>) =>
    inTurn('', async () => {
      try {
        return await connected(work);
      } catch (error) {
        if (!isDamage(error)) throw error;
        opened = undefined;
        await source.discard();
        // Not caught again: a second failure reaches the caller.
        return connected(work);
      }
    });

  return {
    header: (file) =>
      query(async (sql) => {
        const [found] = await sql.all<{ header: string }>(
          'SELECT header FROM files WHERE name = ?',
          [file],
        );
        return found && (JSON.parse(found.header) as FileHeader);
      }),

    rows: (file, type, key) =>
      query(async (sql) => {
        // A null parameter switches its condition off: with a type but no key, ?3 is null and rows
        // of every key match.
        const found = await sql.all<{ id: number; type: string; key: string; value: string }>(
          `SELECT id, type, key, value FROM records
          WHERE file = ?1 AND (?2 IS NULL OR type = ?2) AND (?3 IS NULL OR key = ?3) ORDER BY id`,
          [file, type ?? null, key ?? null],
        );
        return found.map((row): Row => ({
          ...row,
          key: row.key ?? undefined,
          value: JSON.parse(row.value),
        }));
      }),

    commit: (file, { header, clear, removed = [], added = [] }) =>
      query(async (sql) => {
        await sql.run('BEGIN IMMEDIATE', []);
        try {
          if (clear) {
            await sql.run('DELETE FROM records WHERE file = ?', [file]);
            await sql.run('DELETE FROM files WHERE name = ?', [file]);
          }
          // Deletions come before insertions: a replaced record returns under its old id and would
          // otherwise collide with its own row.
          for (const id of removed) await sql.run('DELETE FROM records WHERE id = ?', [id]);
          for (const { id, type, key, value } of added) {
            // For a null id SQLite assigns one above all ids used before, so new records are
            // listed last.
            await sql.run(
              'INSERT INTO records (id, file, type, key, value) VALUES (?, ?, ?, ?, ?)',
              [id ?? null, file, type, key ?? null, JSON.stringify(value)],
            );
          }
          // Written after the clearing, which deletes the old header too.
          if (header) {
            await sql.run('INSERT OR REPLACE INTO files (name, header) VALUES (?, ?)', [
              file,
              JSON.stringify(header),
            ]);
          }
          await sql.run('COMMIT', []);
        } catch (error) {
          // A failing rollback is ignored so that the first error gets out, by which `query`
          // recognises damage.
          await sql.run('ROLLBACK', []).catch(() => undefined);
          throw error;
        }
      }),

    // Takes no lock: database.ts already queues the calls for one file.
    exclusive: (_file, work) => work(),
  };
}
