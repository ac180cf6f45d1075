import { pause } from '@/platform/pause';

import type { FileHeader, Row, RowStorage } from './storage';

const NAME = 'device';
// Versions of single files live in their headers: raising this one would wait for other tabs.
const VERSION = 1;
/** Some browsers never answer; the app does without the device then. */
const PATIENCE = 3000;
/**
 * How long to wait before each further try, by what the browser says of the database. Under load it
 * fails to open a sound one for seconds, and deleting that would sign the member out.
 */
const TIMES_TO_RECOVER: Record<string, number[] | undefined> = {
  UnknownError: [300, 700, 2000, 4000],
  VersionError: [300, 300],
  NotFoundError: [300, 300],
};

function done<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** An empty list comes after every text. */
const everything = (file: string) => IDBKeyRange.bound([file], [file, []]);

async function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open(NAME, VERSION);
  request.onupgradeneeded = () => {
    request.result.createObjectStore('files');
    const records = request.result.createObjectStore('records', {
      keyPath: 'id',
      autoIncrement: true,
    });
    records.createIndex('type', ['file', 'type']);
    records.createIndex('key', ['file', 'type', 'key'], { unique: true });
  };
  const database = await done(request);
  if (database.objectStoreNames.contains('records')) return database;
  database.close();
  throw new DOMException('The device database has lost its stores.', 'NotFoundError');
}

async function giveUp(): Promise<never> {
  await pause(PATIENCE);
  throw new Error('The device database does not answer.');
}

async function openOrRecreate(tries = 0): Promise<IDBDatabase> {
  try {
    return await openDatabase();
  } catch (error) {
    const waits = TIMES_TO_RECOVER[(error as DOMException)?.name];
    if (!waits) throw error;
    if (tries < waits.length) {
      await pause(waits[tries]);
      return openOrRecreate(tries + 1);
    }
    console.log('The device database starts again empty', error);
    await done(indexedDB.deleteDatabase(NAME));
    return openDatabase();
  }
}

/** All files share one database with two object stores. */
export function createIndexedDbStorage(): RowStorage {
  let opened: Promise<IDBDatabase> | undefined;

  function open(): Promise<IDBDatabase> {
    const opening = openOrRecreate();
    const forget = () => {
      if (opened === opening) opened = undefined;
    };
    opening.then((database) => {
      database.onclose = forget;
      // Another tab wants to delete or upgrade the database and waits until all others let go.
      database.onversionchange = () => {
        forget();
        database.close();
      };
    }, forget);
    return opening;
  }

  /** A database that comes late serves those who ask by then. */
  const connect = () => Promise.race([(opened ??= open()), giveUp()]);

  return {
    async header(file) {
      const database = await connect();
      return done(database.transaction('files').objectStore('files').get(file)) as Promise<
        FileHeader | undefined
      >;
    },

    async rows(file, type, key) {
      const records = (await connect()).transaction('records').objectStore('records');
      const request =
        type === undefined
          ? records.index('type').getAll(everything(file))
          : key === undefined
            ? records.index('type').getAll([file, type])
            : records.index('key').getAll([file, type, key]);
      return done(request) as Promise<Row[]>;
    },

    async commit(file, { header, clear, removed = [], added = [] }) {
      const transaction = (await connect()).transaction(['files', 'records'], 'readwrite');
      const files = transaction.objectStore('files');
      const records = transaction.objectStore('records');
      const finished = new Promise<void>((resolve, reject) => {
        transaction.oncomplete = () => resolve();
        transaction.onabort = () => reject(transaction.error);
      });

      removed.forEach((id) => records.delete(id));
      const add = () => {
        for (const { id, key, ...row } of added) {
          records.add({
            file,
            ...row,
            ...(id !== undefined && { id }),
            ...(key !== undefined && { key }),
          });
        }
        if (header) files.put(header, file);
      };
      if (clear) {
        files.delete(file);
        const old = records.index('type').getAllKeys(everything(file));
        old.onsuccess = () => {
          old.result.forEach((id) => records.delete(id));
          add();
        };
      } else {
        add();
      }
      return finished;
    },

    exclusive: async (file, work) =>
      navigator.locks ? navigator.locks.request(`device-file-${file}`, work) : work(),
  };
}
