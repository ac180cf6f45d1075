/*
 * Turns a row storage into named files of typed records. Opening a file compares its stored header
 * with the schema and, where they differ, rewrites the rows in one commit. After that a read or
 * write works on a fresh `FileRecords`, and a write commits the changes collected there once its
 * work has succeeded. Operations on one name share a queue, so they run in the order of their
 * calls; writes, upgrades and deletions also take the storage's exclusive turn.
 */
import { fit } from './fit';
import { createQueue } from './queue';
import { FileRecords, toRow } from './records';
import type { FileHeader, Row, RowStorage } from './storage';
import type { DatabaseFile, DeviceDatabase, FileSchema } from './types';

const headerOf = (schema: FileSchema): FileHeader => ({
  version: schema.version,
  types: JSON.stringify(schema.types),
});

function upgradeRows(schema: FileSchema, rows: Row[], storedVersion: number): Row[] {
  // Rows without a key are filed under themselves, so none of them replaces another.
  const upgraded = new Map<unknown, Row>();
  for (const row of rows) {
    const type = schema.types.find(({ name }) => name === row.type);
    if (!type) continue;
    const value = schema.upgrade?.(row.type, row.value, storedVersion) ?? row.value;
    const fitted = { ...toRow(type, fit(type, value, true)), id: row.id };
    // A type can get its key with the new version: of two records with one key the later one stays.
    upgraded.set(fitted.key === undefined ? fitted : `${fitted.type} ${fitted.key}`, fitted);
  }
  return [...upgraded.values()];
}

const fits = (schema: FileSchema, stored: FileHeader | undefined) =>
  stored?.version === schema.version && stored.types === headerOf(schema).types;

async function upgrade(storage: RowStorage, schema: FileSchema): Promise<void> {
  const stored = await storage.header(schema.name);
  // Asked again inside the exclusive turn: another window may have upgraded the file while this
  // one waited.
  if (fits(schema, stored)) return;

  let rows: Row[] = [];
  // Records are fitted in any case: a forgotten version number or a step back must sign nobody out.
  if (stored) {
    try {
      rows = upgradeRows(schema, await storage.rows(schema.name), stored.version);
    } catch (error) {
      console.warn(`The file "${schema.name}" starts again empty`, error);
    }
  }
  await storage.commit(schema.name, { clear: true, header: headerOf(schema), added: rows });
}

/** A file that is as it should be can be read at once, also while another window writes to it. */
async function prepare(storage: RowStorage, schema: FileSchema): Promise<void> {
  if (fits(schema, await storage.header(schema.name))) return;
  await storage.exclusive(schema.name, () => upgrade(storage, schema));
}

export function createDatabase(storage: RowStorage): DeviceDatabase {
  const inTurn = createQueue();
  const prepared = new Map<string, { schema: FileSchema; ready: Promise<void> }>();

  function fileOf(schema: FileSchema): DatabaseFile {
    const { name } = schema;
    return {
      all: (type) => inTurn(name, () => new FileRecords(storage, schema).all(type)),
      find: (type, key) => inTurn(name, () => new FileRecords(storage, schema).find(type, key)),
      write: (work) =>
        inTurn(name, () =>
          storage.exclusive(name, async () => {
            const records = new FileRecords(storage, schema);
            const result = await work(records);
            // Reached only when `work` succeeds. The header goes along because the file may have
            // been deleted since it was opened: rows without a header would be cleared at the next
            // preparation.
            await storage.commit(name, { header: headerOf(schema), ...records.changes });
            return result;
          }),
        ),
    };
  }

  return {
    async open(schema) {
      const { name } = schema;
      let opened = prepared.get(name);
      // Compared by identity: an equal schema in another object is prepared again.
      if (opened?.schema !== schema) {
        opened = { schema, ready: inTurn(name, () => prepare(storage, schema)) };
        prepared.set(name, opened);
        // A failed preparation is forgotten, so that a later `open` tries again.
        opened.ready.catch(() => prepared.delete(name));
      }
      await opened.ready;
      return fileOf(schema);
    },

    async delete(name) {
      // Forgotten before queueing, so an `open` called right after this one prepares the file anew
      // behind the deletion.
      prepared.delete(name);
      await inTurn(name, () =>
        storage.exclusive(name, () => storage.commit(name, { clear: true })),
      );
    },
  };
}
