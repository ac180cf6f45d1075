import { deviceDatabase } from '@/platform/database';

import { files, ModalCheckSchema } from './schemas';
import { readRecords, saveRecords } from './store';

const getDatabaseInstance = () => deviceDatabase.open(files.auth);

/** Which guides and notices this device has shown once. */
export const ModalService = {
  getDatabaseInstance,

  getModalCheck: (modalName: string) =>
    readRecords(getDatabaseInstance, async (records) =>
      (await records.all(ModalCheckSchema)).find((check) => check.modalName === modalName),
    ),

  async saveModalCheck(modalName: string) {
    await saveRecords(getDatabaseInstance, async (records) => {
      const checks = await records.all(ModalCheckSchema);
      if (checks.some((check) => check.modalName === modalName)) return;
      await records.create(ModalCheckSchema, { modalName, isModalShown: true });
    });
  },
};
