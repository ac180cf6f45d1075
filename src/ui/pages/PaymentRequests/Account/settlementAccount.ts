import type { TutorEscrowAccount } from '@/records/escrow';
import { isValidEmail } from '@/utils/inputRules';
import { API_CALL_NOT_SUCCESS_MESSAGE } from '@/utils/messages';
import { firstFailure } from '@/utils/validation';

type Account = TutorEscrowAccount | undefined;

/** The server knows who the account belongs to. Until then there is nothing to change. */
export const isOnFile = (held: Account): boolean => !!held?.holderName?.trim();

/** The name is settled with the first number. */
export const isHolderOpen = (held: Account): boolean =>
  isOnFile(held) && !held?.accountNumber?.trim();

const ON_FILE = (held: Account): [unknown, string] => [
  isOnFile(held),
  API_CALL_NOT_SUCCESS_MESSAGE,
];
const EMAIL = (form: Account): [unknown, string] => [
  form?.email && isValidEmail(form.email),
  '이메일 주소 형식을 확인해주세요.',
];

/** Before a request for money, when the account is told or confirmed. */
export const ValidateAccountToConfirm = (held: Account, form: Account) =>
  firstFailure(
    ON_FILE(held),
    [form?.bank && form.accountNumber?.trim(), '계좌정보를 입력해주세요.'],
    EMAIL(form),
  );

const FIELDS = ['bank', 'accountNumber', 'holderName', 'email'] as const;

export const ValidateAccountChange = (held: Account, form: Account) =>
  firstFailure(
    ON_FILE(held),
    EMAIL(form),
    [FIELDS.every((field) => form?.[field]), '정보를 모두 입력해주세요.'],
    [FIELDS.some((field) => form?.[field] !== held?.[field]), '변경된 정보가 없어요.'],
  );
