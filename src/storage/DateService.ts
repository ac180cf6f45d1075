import { deviceDatabase } from '@/platform/database';

import { DateSchema, files } from './schemas';
import { readRecords, saveRecords } from './store';

const getDatabaseInstance = () => deviceDatabase.open(files.date);

/** When a prompt or tooltip was last shown on this device. */
export const DateService = {
  getDatabaseInstance,

  getSavedDate: (id: string) =>
    readRecords(getDatabaseInstance, (records) => records.find(DateSchema, id)),

  async saveDate(saved: { id: string; date: string }) {
    await saveRecords(getDatabaseInstance, (records) => records.put(DateSchema, saved));
  },
};
