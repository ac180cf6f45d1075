import { deviceDatabase } from '@/platform/database';
import { createQueue } from '@/platform/database/queue';
import { AcademyAdApiService } from '@/services/AcademyAdApiService';
import type { Id } from '@/utils/ids';
import { AcademyAdvertisingHistorySchema, files } from './schemas';
import { readRecords, saveRecords } from './store';

const openHistory = () => deviceDatabase.open(files.academyAdvertising);

async function report(userId: Id): Promise<void> {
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
}

const inTurn = createQueue();

/** How often each academy advertisement was shown since the server was last told. */
export const AcademyAdService = {
  /** One report at a time: two at once would tell the server of the same showings. */
  UpdateHistory: (userId: Id) => inTurn('report', () => report(userId)),
};
