/*
 * Keeps values as JSON text under string keys in a device database, so that `get` parses back what
 * `set` wrote.
 */
import { deviceDatabase } from '@/platform/database';

import { files, SystemCodeSchema } from './schemas';
import { changeRecords, readRecords } from './store';

const getDatabaseInstance = () => deviceDatabase.open(files.systemCode);

/** The code tables of the last run. */
export const CodeService = {
  getDatabaseInstance,

  set: (key: string, value: unknown): Promise<void> =>
    CodeService.setText(key, JSON.stringify(value)),

  // Takes text that is JSON already: anything else is stored as it is, and `JSON.parse` in `get`
  // throws on it.
  setText: (key: string, value: string): Promise<void> =>
    changeRecords(getDatabaseInstance, (records) => records.put(SystemCodeSchema, { key, value })),

  get: (key: string): Promise<unknown> =>
    readRecords(getDatabaseInstance, async (records) => {
      const code = await records.find(SystemCodeSchema, key);
      return code && JSON.parse(code.value);
    }),
};
