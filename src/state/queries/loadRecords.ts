import { learnRecords, type Shape } from '../records/shapes';
import { store } from '../store';

/** Runs a load, and tells the homes of the records in its answer, if it brings any. */
export async function loadRecords<Data>(records: Shape | undefined, load: () => Promise<Data>) {
  const askedAt = performance.now();
  const data = await load();
  if (records) store.set(learnRecords, records, data, askedAt);
  return data;
}
