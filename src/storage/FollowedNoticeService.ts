import { deviceDatabase } from '@/platform/database';

import { files, FollowedNoticesSchema } from './schemas';
import { saveRecords } from './store';

const getDatabaseInstance = () => deviceDatabase.open(files.followedNotices);

/** The system keeps no more notices than that. */
const KEPT = 50;

/** Which notices of the system's tray have been followed: phones hand out old ones again. */
export const FollowedNoticeService = {
  getDatabaseInstance,

  /** True for a notice that was not followed before. From now on it was. */
  async take(id: string): Promise<boolean> {
    const isNew = await saveRecords(getDatabaseInstance, async (records) => {
      const [followed] = await records.all(FollowedNoticesSchema);
      const ids = followed?.ids ?? [];
      if (ids.includes(id)) return false;
      await records.delete(FollowedNoticesSchema);
      await records.create(FollowedNoticesSchema, { ids: [id, ...ids].slice(0, KEPT) });
      return true;
    });
    return isNew ?? true;
  },
};
