import { deviceDatabase } from '@/platform/database';

import { DateSchema, files } from './schemas';
import { readRecords, saveRecords } from './store';

const getDatabaseInstance = () => deviceDatabase.open(files.date);

interface SavedDate {
  id: string;
  date: string;
}

/** A full device takes none: what was shown today is not to come again at each return. */
const unkept = new Map<string, SavedDate>();

/** When a prompt or tooltip was last shown on this device. */
export const DateService = {
  getDatabaseInstance,

  getSavedDate: async (id: string) =>
    unkept.get(id) ?? readRecords(getDatabaseInstance, (records) => records.find(DateSchema, id)),

  async saveDate(saved: SavedDate) {
    unkept.set(saved.id, saved);
    const isKept = await saveRecords(getDatabaseInstance, async (records) => {
      await records.put(DateSchema, saved);
      return true;
    });
    if (isKept && unkept.get(saved.id) === saved) unkept.delete(saved.id);
  },
};
