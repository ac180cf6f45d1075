import type { EscrowSession } from '@/records/escrow';

import type { MakeUpFilter } from '../../params';

interface Category {
  code: MakeUpFilter;
  name: string;
  emptyTitle: string;
  emptyText?: string;
}

const ofTutor: Category[] = [
  {
    code: 'before_settlement',
    name: '정산 전',
    emptyTitle: '결제 요청한 보충수업이 없어요',
  },
  {
    code: 'payment_rejected',
    name: '요청 거절된',
    emptyTitle: '결제가 거절된 보충수업이 없어요',
  },
];
const ofParent: Category[] = [
  { code: 'wait_payment', name: '결제필요', emptyTitle: '결제가 필요한 보충수업이 없어요' },
  {
    code: 'in_scheduled',
    name: '수업예정',
    emptyTitle: '수업이 예정된 보충수업이 없어요.',
    emptyText: '수업이 완료된 보충수업은 수업일지에서 확인가능해요.',
  },
];

/** How a member sorts the make-up lessons of a class. */
export const makeUpCategories = (isTutor: boolean) => (isTutor ? ofTutor : ofParent);

/** What a tutor can do about a make-up lesson, and what to say where it can't be done. */
export function makeUpStepsOf({ makeUpSessionPaymentState: state }: EscrowSession) {
  const isPaid = state === 'completed';
  return {
    isPaid,
    canModify: state === 'requested',
    modifyRefusal:
      state === 'requested'
        ? undefined
        : '상대 학부모 회원님이 이미 결제를 진행중인 경우 수정이 불가능합니다. 벨모과외 고객센터로 연락해주세요.',
    journalRefusal: isPaid ? undefined : '학부모님이 결제를 완료하면 일지를 작성할 수 있어요.',
  };
}
