/*
 * Builds the device database on IndexedDB and passes on `recordType` and the types with which
 * callers describe their files and records.
 */
import { createDatabase } from './database';
import { createIndexedDbStorage } from './indexedDbStorage';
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

export const deviceDatabase = createDatabase(createIndexedDbStorage()) satisfies DeviceDatabase;
