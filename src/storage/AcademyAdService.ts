import { deviceDatabase } from '@/platform/database';
import { AcademyAdApiService } from '@/services/AcademyAdApiService';
import type { Id } from '@/utils/ids';
import { AcademyAdvertisingHistorySchema, files } from './schemas';
import { readRecords, saveRecords } from './store';

const openHistory = () => deviceDatabase.open(files.academyAdvertising);

/** How often each academy advertisement was shown since the server was last told. */
export const AcademyAdService = {
  async UpdateHistory(userId: Id) {
    const records = await readRecords(openHistory, (reader) =>
      reader.all(AcademyAdvertisingHistorySchema),
    );
    const history = (records ?? []).filter(({ count }) => count > 0);
    const answer = await AcademyAdApiService.UpdateExposure({ userId, history });
    if (!answer.isSuccess) return;
    await saveRecords(openHistory, async (writer) => {
      for (const sent of history) {
        const held = await writer.find(AcademyAdvertisingHistorySchema, sent.advertising_id);
        // Showings that were counted while the server answered stay for the next time.
        const count = Math.max(0, (held?.count ?? 0) - sent.count);
        await writer.put(AcademyAdvertisingHistorySchema, { ...sent, count });
      }
    });
  },
};
