import type { DatabaseFile, RecordReader, RecordWriter } from '@/platform/database';

type Open = () => Promise<DatabaseFile>;

async function forgive<T>(work: () => Promise<T>): Promise<T | undefined> {
  try {
    return await work();
  } catch (error) {
    console.log('device storage', error);
    return undefined;
  }
}

/** A record that cannot be read counts as none: the app asks, or loads, again. */
export const readRecords = <T>(open: Open, read: (records: RecordReader) => Promise<T>) =>
  forgive(async () => read(await open()));

/** Fails with nothing changed when one of the changes fails. */
export const changeRecords = async <T>(open: Open, change: (records: RecordWriter) => Promise<T>) =>
  (await open()).write(change);

/** As `changeRecords`, for facts that nobody misses: a failure is only logged. */
export const saveRecords = <T>(open: Open, change: (records: RecordWriter) => Promise<T>) =>
  forgive(() => changeRecords(open, change));
