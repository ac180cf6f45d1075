import 'fake-indexeddb/auto';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { DatabaseSync } from 'node:sqlite';

import { createDatabase } from './database';
import { createIndexedDbStorage } from './indexedDbStorage';
import { createSqlStorage, type SqlValue } from './sqlStorage';
import { recordType, type FileSchema } from './types';

const Flag = recordType('Flag', { name: 'text', isShown: 'boolean' });
const Town = recordType('Town', { id: 'integer', name: 'text?' });
const Filter = recordType(
  'Filter',
  {
    userId: 'text',
    price: 'integer?',
    gradeIds: 'integer[]',
    towns: { listOf: Town },
  },
  'userId',
);
const schema: FileSchema = { name: 'filter', version: 1, types: [Filter, Flag] };

const folder = mkdtempSync(join(tmpdir(), 'device-'));
const path = join(folder, 'device.db');
let sqlite: DatabaseSync | undefined;

const sqlStorage = () =>
  createSqlStorage({
    async open() {
      const opened = (sqlite = new DatabaseSync(path));
      return {
        run: async (sql: string, values: SqlValue[]) => opened.prepare(sql).run(...values),
        all: async <T>(sql: string, values: SqlValue[]) =>
          opened.prepare(sql).all(...values) as T[],
      };
    },
    async discard() {
      sqlite?.close();
      rmSync(path);
    },
  });

afterAll(() => rmSync(folder, { recursive: true }));

describe.each([
  ['SQLite', sqlStorage],
  ['IndexedDB', createIndexedDbStorage],
])('device database on %s', (_, createStorage) => {
  // A new database on the same storage is what a restart, or a second tab, sees.
  const start = () => createDatabase(createStorage());
  let database = start();

  beforeEach(async () => {
    database = start();
    await database.delete('filter');
  });

  test('keeps records over a restart, with empty properties and lists', async () => {
    const file = await database.open(schema);
    await file.write(async (records) => {
      await records.create(Filter, { userId: 'a', price: null, towns: [{ id: 3 }] });
      await records.create(Flag, { name: 'x', isShown: true, other: 1 } as never);
      await records.create(Flag, { name: 'x', isShown: false });
    });

    const again = await start().open(schema);
    expect(await again.find(Filter, 'a')).toEqual({
      userId: 'a',
      gradeIds: [],
      towns: [{ id: 3 }],
    });
    expect(await again.all(Flag)).toEqual([
      { name: 'x', isShown: true },
      { name: 'x', isShown: false },
    ]);
    expect(await again.find(Filter, 'b')).toBeUndefined();
  });

  test.each([
    ['a missing property', { price: 1 }, 'userId is missing'],
    ['a wrong type', { userId: 'b', price: '1' }, 'price is no integer'],
    ['a wrong type in a list', { userId: 'b', gradeIds: ['1'] }, 'gradeIds is no integer'],
    ['a wrong type in a held record', { userId: 'b', towns: [{ id: 'x' }] }, 'id is no integer'],
    ['a key that exists', { userId: 'new' }, '"new" exists'],
  ])('keeps what it had when a write fails for %s', async (_case, value, message) => {
    const file = await database.open(schema);
    await file.write((records) => records.create(Filter, { userId: 'old' }));

    const write = file.write(async (records) => {
      await records.delete(Filter);
      await records.create(Filter, { userId: 'new' });
      await records.create(Filter, value as never);
    });

    await expect(write).rejects.toThrow(message);
    expect(await file.all(Filter)).toMatchObject([{ userId: 'old' }]);
  });

  test('sees its own changes inside a write and keeps the place of a replaced record', async () => {
    const file = await database.open(schema);
    await file.write(async (records) => {
      await records.create(Filter, { userId: 'a' });
      await records.create(Filter, { userId: 'b' });
    });

    await file.write(async (records) => {
      await records.put(Filter, { userId: 'a', price: 1 });
      await records.put(Filter, { userId: 'a', price: 2 });
      await records.put(Filter, { userId: 'c' });
      await records.delete(Filter, 'b');
      expect(await records.all(Filter)).toMatchObject([{ userId: 'a', price: 2 }, { userId: 'c' }]);
    });

    expect(await file.all(Filter)).toMatchObject([{ userId: 'a', price: 2 }, { userId: 'c' }]);
  });

  test('runs operations on one file in the order in which they were started', async () => {
    const save = async (price: number, wait?: Promise<void>) => {
      const file = await database.open(schema);
      await file.write(async (records) => {
        await wait;
        await records.put(Filter, { userId: 'a', price });
      });
    };
    const read = async () => (await (await database.open(schema)).find(Filter, 'a'))?.price;
    let answer = () => {};
    const server = new Promise<void>((resolve) => (answer = resolve));

    const seen = [read(), save(1), read(), save(2, server), save(3), read()];
    const other = await database.open({ name: 'other', version: 0, types: [Flag] });
    await other.write((records) => records.create(Flag, { name: 'free', isShown: true }));
    answer();

    expect(await Promise.all(seen)).toEqual([undefined, undefined, 1, undefined, undefined, 3]);
  });

  test('keeps records when the version rises and fits them to the new type', async () => {
    const Old = recordType('Filter', { userId: 'integer', gone: 'text' }, 'userId');
    const old = await database.open({ name: 'filter', version: 0, types: [Old] });
    await old.write((records) => records.create(Old, { userId: 17, gone: 'x' }));

    const file = await start().open({
      ...schema,
      upgrade: (type, record, version) =>
        type === 'Filter' && version < 1 ? { ...record, userId: String(record.userId) } : record,
    });

    expect(await file.find(Filter, '17')).toEqual({ userId: '17', gradeIds: [], towns: [] });
  });

  const Other = recordType('Filter', { userId: 'text', isNew: 'boolean' }, 'userId');
  const Changed = recordType(
    'Filter',
    { userId: 'text', price: 'text', towns: 'boolean' },
    'userId',
  );
  const Unlike = recordType('Filter', { userId: 'integer' }, 'userId');
  test.each([
    ['keeps the records of a newer file', Other, 0, [{ userId: 'a', isNew: false }]],
    ['keeps records whose type has changed alone', Other, 1, [{ userId: 'a', isNew: false }]],
    [
      'keeps records of which a property has become another',
      Changed,
      1,
      [{ userId: 'a', price: '', towns: false }],
    ],
    ['starts a file again whose records have other names', Unlike, 1, []],
  ])('%s', async (_case, type, version, kept) => {
    const file = await database.open(schema);
    await file.write((records) => records.create(Filter, { userId: 'a', price: 1 }));

    expect(await (await start().open({ ...schema, version, types: [type] })).all(type)).toEqual(
      kept,
    );
  });

  test('keeps the later of two records that have one key in the new version', async () => {
    const Old = recordType('Filter', { userId: 'text', price: 'integer' });
    const old = await database.open({ name: 'filter', version: 0, types: [Old] });
    await old.write(async (records) => {
      await records.create(Old, { userId: 'a', price: 1 });
      await records.create(Old, { userId: 'a', price: 2 });
    });

    expect(await (await start().open(schema)).all(Filter)).toMatchObject([{ price: 2 }]);
  });

  test('refuses a type that the file does not hold', async () => {
    const file = await database.open(schema);
    await expect(file.all(Town)).rejects.toThrow('"filter" holds no Town');
  });
});

test('recreates a damaged SQLite database, which then keeps its records', async () => {
  sqlite?.close();
  writeFileSync(path, 'no database '.repeat(1000));
  const file = await createDatabase(sqlStorage()).open(schema);
  await file.write((records) => records.create(Filter, { userId: 'a' }));

  expect(await (await createDatabase(sqlStorage()).open(schema)).all(Filter)).toHaveLength(1);
});

test('is read while another window takes its time to write', async () => {
  const storage = createIndexedDbStorage();
  const file = await createDatabase(storage).open(schema);
  await file.write((records) => records.put(Filter, { userId: 'a' }));

  const waiting = { ...storage, exclusive: () => new Promise<never>(() => {}) };
  const again = await createDatabase(waiting).open(schema);
  expect(await again.find(Filter, 'a')).toMatchObject({ userId: 'a' });
});

test('lets another tab delete or upgrade the browser database', async () => {
  const database = createDatabase(createIndexedDbStorage());
  await database.open(schema);
  await new Promise((resolve, reject) => {
    const request = indexedDB.deleteDatabase('device');
    request.onsuccess = resolve;
    request.onblocked = reject;
  });

  const file = await database.open(schema);
  await file.write((records) => records.create(Filter, { userId: 'a' }));
  expect(await file.all(Filter)).toHaveLength(1);
});

test('recreates a browser database that has lost its stores', async () => {
  const ended = (request: IDBRequest) =>
    new Promise((resolve) => (request.onsuccess = () => resolve(request.result)));
  await ended(indexedDB.deleteDatabase('device'));
  ((await ended(indexedDB.open('device', 1))) as IDBDatabase).close();

  const file = await createDatabase(createIndexedDbStorage()).open(schema);
  await file.write((records) => records.create(Filter, { userId: 'a' }));
  expect(await file.all(Filter)).toHaveLength(1);
});

test('keeps a browser database that could not be opened for a moment', async () => {
  const file = await createDatabase(createIndexedDbStorage()).open(schema);
  await file.write((records) => records.put(Filter, { userId: 'a' }));
  const open = jest.spyOn(indexedDB, 'open');
  for (let times = 0; times < 3; times++) {
    open.mockImplementationOnce(() => {
      throw new DOMException('Connection lost.', 'UnknownError');
    });
  }

  // A busy browser answers by the second question at the latest.
  const reopened = createDatabase(createIndexedDbStorage());
  const again = await reopened.open(schema).catch(() => reopened.open(schema));
  expect(await again.all(Filter)).toMatchObject([{ userId: 'a' }]);
});

test('gives up on a browser database that never answers', async () => {
  jest.useFakeTimers();
  jest.spyOn(indexedDB, 'open').mockReturnValueOnce({} as IDBOpenDBRequest);
  const opening = expect(createDatabase(createIndexedDbStorage()).open(schema)).rejects.toThrow();
  await jest.advanceTimersByTimeAsync(3000);
  await opening;
  jest.useRealTimers();
});
