import { deviceDatabase } from '@/platform/database';
import { createQueue } from '@/platform/database/queue';
import { AcademyAdApiService } from '@/services/AcademyAdApiService';
import type { Id } from '@/utils/ids';

import { AcademyAdvertisingHistorySchema, AdvertisingLastShownIDSchema, files } from './schemas';
import { readRecords, saveRecords } from './store';

const openHistory = () => deviceDatabase.open(files.academyAdvertising);
const openLastShown = () => deviceDatabase.open(files.advertisingLastShownId);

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

/** Which academy advertisement was shown last, and how often each was since the server was told. */
export const AcademyAdService = {
  async GetLastShownID(): Promise<string | undefined> {
    const records = await readRecords(openLastShown, (reader) =>
      reader.all(AdvertisingLastShownIDSchema),
    );
    return records?.[0]?.id;
  },

  async SetLastShownID(id: string): Promise<void> {
    if (!id) return;
    await saveRecords(openLastShown, async (writer) => {
      await writer.delete(AdvertisingLastShownIDSchema);
      await writer.create(AdvertisingLastShownIDSchema, { id });
    });
  },

  async ShowAd(advertising_id: number): Promise<void> {
    await saveRecords(openHistory, async (writer) => {
      const held = await writer.find(AcademyAdvertisingHistorySchema, advertising_id);
      const count = (held?.count ?? 0) + 1;
      await writer.put(AcademyAdvertisingHistorySchema, { advertising_id, count });
    });
  },

  /** One report at a time: two at once would tell the server of the same showings. */
  UpdateHistory: (userId: Id) => inTurn('report', () => report(userId)),
};
