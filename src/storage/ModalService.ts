import { deviceDatabase } from '@/platform/database';

import { files, ModalCheckSchema } from './schemas';
import { readRecords, saveRecords } from './store';

const getDatabaseInstance = () => deviceDatabase.open(files.auth);

/** Those shown since the start: a full device keeps none, and they are to come once all the same. */
const shown = new Set<string>();

/** Which guides and notices this device has shown once. */
export const ModalService = {
  getDatabaseInstance,

  getModalCheck: async (modalName: string) =>
    shown.has(modalName)
      ? { modalName, isModalShown: true }
      : readRecords(getDatabaseInstance, async (records) =>
          (await records.all(ModalCheckSchema)).find((check) => check.modalName === modalName),
        ),

  async saveModalCheck(modalName: string) {
    shown.add(modalName);
    await saveRecords(getDatabaseInstance, async (records) => {
      const checks = await records.all(ModalCheckSchema);
      if (checks.some((check) => check.modalName === modalName)) return;
      await records.create(ModalCheckSchema, { modalName, isModalShown: true });
    });
  },
};
