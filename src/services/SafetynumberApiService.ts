import type { Id } from '@/utils/ids';

import { callOldServer } from './snakeCaseServer';

/** A phone number that leads to the tutor's own without telling it. */
export interface SafetyNumber {
  safetyNumber: string;
  /** Days until it may be changed. */
  dDay: number;
  /** To which it leads; told with a first number. */
  phoneNumber: string;
}
interface Reply {
  safety_number: string;
  d_day: number;
  phone_number: string;
}

const read = ({ safety_number, d_day, phone_number }: Partial<Reply>): Partial<SafetyNumber> => ({
  safetyNumber: safety_number,
  dDay: d_day,
  phoneNumber: phone_number,
});

export const SafetynumberApiService = {
  My: (user_id: Id, signal?: AbortSignal) =>
    callOldServer<Reply, SafetyNumber>(
      'GET',
      '/safetynumber/my',
      { query: { user_id }, needUsingAlertOrSystemMessage: true, signal },
      read,
    ),
  Request: (user_id: Id) =>
    callOldServer<Reply, SafetyNumber>('POST', '/safetynumber/issue', { query: { user_id } }, read),
  Modify: (user_id: Id) =>
    callOldServer<Reply, SafetyNumber>(
      'PATCH',
      '/safetynumber/change',
      { query: { user_id } },
      read,
    ),
};
