import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

import { createDatabase } from './database';
import { createSqlStorage } from './sqlStorage';
import type { DeviceDatabase } from './types';

export {
  type DatabaseFile,
  type DeviceDatabase,
  type FileSchema,
  type InputOf,
  type Property,
  type RecordOf,
  type RecordReader,
  recordType,
  type RecordType,
  type RecordWriter,
} from './types';

const NAME = 'device.db';
let database: SQLiteDatabase | undefined;

const storage = createSqlStorage({
  async open() {
    const opened = await openDatabaseAsync(NAME);
    database = opened;
    return {
      run: (sql, values) => opened.runAsync(sql, values),
      all: (sql, values) => opened.getAllAsync(sql, values),
    };
  },
  async discard() {
    await database?.closeAsync();
    database = undefined;
    await deleteDatabaseAsync(NAME);
  },
});

export const deviceDatabase = createDatabase(storage) satisfies DeviceDatabase;
