import { learnRecords, type Shape } from '../records';
import { store } from '../store';

/** Runs a load, and takes up the records of its answer. */
export async function learning<Data>(records: Shape | undefined, load: () => Promise<Data>) {
  const askedAt = performance.now();
  const data = await load();
  if (records) store.set(learnRecords, records, data, askedAt);
  return data;
}
