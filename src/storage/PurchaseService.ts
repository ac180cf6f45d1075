/*
 * Files each purchase under an id built from its member, shop and kind, so that `save`, `find` and
 * `forget` meet at the same record without the caller handling that id.
 */
import { deviceDatabase, type RecordOf } from '@/platform/database';

import { files, PurchaseSchema } from './schemas';
import { readRecords, saveRecords } from './store';

const getDatabaseInstance = () => deviceDatabase.open(files.purchase);

export type Purchase = Omit<RecordOf<typeof PurchaseSchema>, 'id'>;
type Kind = Pick<Purchase, 'userId' | 'shop' | 'kind'>;

/**
 * User 7, shop `a` and kind `b` give `7 a b`. With another format, `find` and `forget` would miss
 * the records already on the device.
 */
const idOf = ({ userId, shop, kind }: Kind) => `${userId} ${shop} ${kind}`;

/** Purchases that went out and have had no clear answer yet, with what was held before. */
export const PurchaseService = {
  getDatabaseInstance,

  find: (purchase: Kind) =>
    readRecords(getDatabaseInstance, (records) => records.find(PurchaseSchema, idOf(purchase))),

  // A read that gives nothing ends as an empty list too, so empty does not prove that no purchase
  // is open.
  list: async ({ userId, shop }: Omit<Kind, 'kind'>): Promise<Purchase[]> =>
    (await readRecords(getDatabaseInstance, (records) => records.all(PurchaseSchema)))?.filter(
      (purchase) => purchase.userId === userId && purchase.shop === shop,
    ) ?? [],

  save: (purchase: Purchase) =>
    saveRecords(getDatabaseInstance, (records) =>
      records.put(PurchaseSchema, { ...purchase, id: idOf(purchase) }),
    ),

  forget: (purchase: Kind) =>
    saveRecords(getDatabaseInstance, (records) => records.delete(PurchaseSchema, idOf(purchase))),
};
