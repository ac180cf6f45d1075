import { deviceDatabase } from '@/platform/database';

import { files, TimerSchema } from './schemas';
import { readRecords, saveRecords } from './store';

const getDatabaseInstance = () => deviceDatabase.open(files.timer);

/** The one count-down that goes on while the app is in the background. */
export const TimerService = {
  getDatabaseInstance,

  /** The file holds one timer at most, so the id is not compared. */
  getTimerValue: (_id: string) =>
    readRecords(getDatabaseInstance, async (records) => (await records.all(TimerSchema))[0]),

  async saveTimerValue(timer: { id: string; expiredTime: number; time: string }) {
    await saveRecords(getDatabaseInstance, async (records) => {
      await records.delete(TimerSchema);
      await records.create(TimerSchema, timer);
    });
  },
};
