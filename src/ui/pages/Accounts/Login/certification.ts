/*
 * Turns the server's answer to a code into one of the outcomes that useCertification acts on. It
 * touches neither screen nor clock, as the caller passes the current time. The order of the tests
 * matters: a wrong code or a suspension is settled before a past withdrawal is considered.
 */
import type { CertificationResult, LoginAccount } from '@/records/account';
import { parseDate } from '@/utils/date';

/** Where a checked code leads. */
export type Certification =
  | { kind: 'signup' }
  | { kind: 'choice'; users: LoginAccount[] }
  | { kind: 'login'; account: LoginAccount }
  | { kind: 'withdrawn'; title: string; deletedAt: Date }
  | { kind: 'suspended'; blackReason: string }
  | { kind: 'incorrect' | 'refused'; message: string };

const DAY = 86_400_000;
const REST_AFTER_WITHDRAWAL = 7 * DAY;
const UNKNOWN_REASON = '사유 미확인(고객센터 문의)';
const LOGIN_FAILED = '로그인에 실패했습니다. 고객센터로 문의해주세요.';

/** A withdrawn member can sign up again from this moment on. */
export const endOfRest = (deletedAt: Date) => new Date(deletedAt.getTime() + REST_AFTER_WITHDRAWAL);

/**
 * A missing list and an empty one both mean that the number has no account yet.
 */
function accepted(users: LoginAccount[] = []): Certification {
  const [account, ...others] = users;
  if (!account) return { kind: 'signup' };
  return others.length ? { kind: 'choice', users } : { kind: 'login', account };
}

export function readCertification(result: CertificationResult, now: number): Certification {
  const { isSuccess, systemMessage, users, blackReason, type } = result;
  if (isSuccess) return accepted(users);

  if (type === 'incorrect') {
    return { kind: 'incorrect', message: systemMessage || '인증번호를 확인해주세요.' };
  }
  if (type === 'under14' || type === 'black') {
    return { kind: 'suspended', blackReason: blackReason || UNKNOWN_REASON };
  }
  // A refusal that names a type has another cause, so the date of withdrawal is then ignored.
  const deletedAt = type ? undefined : parseDate(users?.[0]?.deletedAt);
  // The last millisecond of the rest still counts. Without a message there is no title for the
  // dialog, and the answer falls through to a plain refusal.
  if (systemMessage && deletedAt && now <= endOfRest(deletedAt).getTime()) {
    return { kind: 'withdrawn', title: systemMessage, deletedAt };
  }
  return { kind: 'refused', message: systemMessage || blackReason || LOGIN_FAILED };
}
