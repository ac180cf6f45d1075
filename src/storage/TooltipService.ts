/*
 * Marks tooltips as seen, by screen, in a device database; a failed write is only logged, while a
 * failed opening or status read reaches the caller.
 */
import { deviceDatabase } from '@/platform/database';

import { files, TooltipSchema } from './schemas';

const getDatabaseInstance = () => deviceDatabase.open(files.tooltip);

/** Which tooltips this device has shown once; all accounts on it share the marks. */
export const TooltipService = {
  getDatabaseInstance,

  async getTooltipSeenStatus(screen: string) {
    const file = await getDatabaseInstance();
    return file.find(TooltipSchema, screen);
  },

  async saveTooltipAsSeen(userId: string, screen: string) {
    const file = await getDatabaseInstance();
    try {
      await file.write(async (records) => {
        const seen = await records.find(TooltipSchema, screen);
        // `seen` comes after `userId` and wins: where u1 is held, a call for u2 keeps u1.
        await records.put(TooltipSchema, { userId, ...seen, screen, isSeen: true });
      });
    } catch (error) {
      console.log('device storage', error);
    }
  },
};
