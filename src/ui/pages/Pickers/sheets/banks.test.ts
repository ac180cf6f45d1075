/*
 * Keeps the picker's escrow banks in step with the codes: every name resolves, the counts agree.
 */
import { EscrowBankCodeList, getEscrowBankCode } from '@/utils/banks';

import { EscrowBankList } from './banks';

test('names every bank of safe payment as the codes do', () => {
  expect(EscrowBankList.filter(({ name }) => !getEscrowBankCode(name))).toEqual([]);
  expect(EscrowBankList).toHaveLength(EscrowBankCodeList.length);
});
