import type { TutorEscrowAccount } from '@/records/escrow';
import type { EscrowHistory } from '@/state/atoms/escrow';
import type { SubTab } from '@/ui/hooks/goMyLessonListPage';
import { getEscrowBankName } from '@/utils/banks';

import { needsTutor } from './runningClass';

const lists: Record<SubTab, keyof EscrowHistory> = {
  in_progress: 'inProgressList',
  wait_payment: 'waitingList',
  finished: 'finishedList',
};

/** Missing until it has come. */
export const listOf = (history: EscrowHistory | undefined, tab: SubTab) => history?.[lists[tab]];

interface Chip {
  code: SubTab;
  name: string;
  /** Something in it waits for the tutor. */
  badgeEnabled?: boolean;
}

/** The lists in the order in which each side looks for them. */
export function chipsOf(isTutor: boolean, history: EscrowHistory | undefined): Chip[] {
  const finished: Chip = { code: 'finished', name: '종료됨' };
  if (!isTutor) {
    return [
      { code: 'wait_payment', name: '결제 필요' },
      { code: 'in_progress', name: '수업 진행중' },
      finished,
    ];
  }
  return [
    {
      code: 'in_progress',
      name: '수업 진행중',
      badgeEnabled: !!history?.inProgressList?.some(needsTutor),
    },
    { code: 'wait_payment', name: '결제 요청중', badgeEnabled: !!history?.waitingList?.length },
    finished,
  ];
}

const SHOWN_DIGITS = 6;

/** The settlement account, with most of its number hidden. */
export function maskedAccount({ type, bank, accountNumber = '', holderName }: TutorEscrowAccount) {
  const name = type === 'CORPORATE' ? bank : getEscrowBankName(bank);
  const number = accountNumber.slice(0, SHOWN_DIGITS).padEnd(accountNumber.length, '*');
  return [name, number, holderName].filter(Boolean).join(' ');
}
