import {
  defaultDatabaseDirectory,
  deleteDatabaseAsync,
  openDatabaseAsync,
  type SQLiteDatabase,
} from 'expo-sqlite';
import { Platform } from 'react-native';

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

/** Whoever restores a backup on another phone would be signed in there. Android makes none at all. */
async function keepFromBackups() {
  if (Platform.OS !== 'ios') return;
  const { default: files } = await import('react-native-blob-util');
  await files.ios.excludeFromBackupKey(defaultDatabaseDirectory);
}

const storage = createSqlStorage({
  async open() {
    const opened = await openDatabaseAsync(NAME);
    database = opened;
    // While the camera is open the database holds what was written, photos of papers too.
    await opened.runAsync('PRAGMA secure_delete = ON');
    keepFromBackups().catch((error: unknown) =>
      console.warn('The backup holds the session', error),
    );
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
