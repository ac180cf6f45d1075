/*
 * Runs `buyFiles` against a mocked server through the ways a purchase can go: accepted, lost on
 * the way, partly made elsewhere, or stopped before paying. Each row gives the server's behaviour,
 * the ids that should be sent for payment, and whether the files end up bought. Both files start
 * in the cart, so a purchase must also be seen to take them out.
 */
import { LearningContentApiService } from '@/services/LearningContentApiService';
import type { ServiceResult } from '@/services/serverApi';

import { files } from '../records';
import { ResetSessionAtoms } from '../sharedAtom';
import { store } from '../store';
import { buyFiles } from './files';

const ids = [1, 2];
const offers = ids.map((id) => ({ id, price: 700 }));
const accepted = { isSuccess: true };
const lost = { isSuccess: false, isUnanswered: true };

interface Server {
  answer?: ServiceResult;
  /** Of the second file. */
  price?: number;
  /** Before the purchase, and after it. */
  held?: [number[], number[]];
  isGone?: boolean;
}

beforeEach(() => {
  store.set(ResetSessionAtoms);
  for (const id of ids) files.put({ id, userFile: { isCart: true } });
});

test.each<[string, Server, asked: number[] | undefined, isBought: boolean]>([
  ['accepted', {}, ids, true],
  ['whose answer got lost', { answer: lost, held: [[], ids] }, ids, true],
  ['that never arrived', { answer: lost }, ids, false],
  ['that a lost answer has left in doubt', { held: [ids, ids] }, undefined, true],
  ['of which another phone has bought a part', { held: [[2], [2]] }, [1], true],
  ['at a price that has risen since', { price: 1500 }, undefined, false],
  ['of a file that is gone', { isGone: true }, undefined, false],
])('a purchase %s', async (_, server, asked, isBought) => {
  // What a row leaves out falls back to a server that accepts, asks 700 and holds nothing as
  // bought yet.
  const { answer = accepted, price = 700, held = [[], []], isGone } = server;
  const purchase = jest.spyOn(LearningContentApiService, 'Purchase').mockResolvedValue(answer);
  // The number of calls picks the state of the server below, so calls left from an earlier row
  // must not count.
  purchase.mockClear();
  jest.spyOn(LearningContentApiService, 'GetContent').mockImplementation(async ({ fileId }) => {
    const id = Number(fileId);
    if (isGone && id === 2) return { isSuccess: false, systemMessage: '자료를 찾을 수 없어요.' };
    // Index 0 applies before the purchase was sent and index 1 after it. With [[], ids] the first
    // look finds nothing bought, and the look after the lost answer finds both.
    const isPurchased = held[purchase.mock.calls.length].includes(id);
    const item = { id, price: id === 2 ? price : 700, userFile: { isPurchased, isCart: true } };
    return { isSuccess: true, item };
  });
  const { isSuccess, systemMessage } = await buyFiles('7', offers);
  expect(isSuccess).toBe(isBought);
  expect(purchase.mock.calls.map(([{ fileIds }]) => fileIds)).toEqual(asked ? [asked] : []);
  // A message is expected only when the purchase was refused before it was sent. The lost answer
  // carries none.
  expect(systemMessage !== undefined).toBe(!asked && !isBought);
  if (isBought) {
    // Holds for both files, even where only file 1 was paid for because file 2 was already the
    // member's.
    const own = { isPurchased: true, isCart: false };
    expect(ids.map((id) => files.get(id)?.userFile)).toEqual([own, own]);
  }
});
