/** The banks whose accounts safe payment accepts. */
export const EscrowBankCodeList = [
  { name: '경남은행', code: '39' },
  { name: '광주은행', code: '34' },
  { name: '단위농협(지역농축협)', code: '12' },
  { name: '부산은행', code: '32' },
  { name: '새마을금고', code: '45' },
  { name: '산림조합', code: '64' },
  { name: '신한은행', code: '88' },
  { name: '신협', code: '48' },
  { name: '씨티은행', code: '27' },
  { name: '우리은행', code: '20' },
  { name: '우체국예금보험', code: '71' },
  { name: '저축은행중앙회', code: '50' },
  { name: '전북은행', code: '37' },
  { name: '제주은행', code: '35' },
  { name: '카카오뱅크', code: '90' },
  { name: '케이뱅크', code: '89' },
  { name: '토스뱅크', code: '92' },
  { name: '하나은행', code: '81' },
  { name: '홍콩상하이은행', code: '54' },
  { name: 'IBK기업은행', code: '03' },
  { name: 'KB국민은행', code: '06' },
  { name: 'DGB대구은행', code: '31' },
  { name: 'KDB산업은행', code: '02' },
  { name: 'NH농협은행', code: '11' },
  { name: 'SC제일은행', code: '23' },
  { name: 'Sh수협은행', code: '07' },
] as const;

/**
 * The name must match exactly: 'KB국민은행' gives '06', but '국민은행' gives undefined, as do null and
 * undefined. Callers have to handle that case.
 */
export const getEscrowBankCode = (bankName: string | null | undefined) =>
  EscrowBankCodeList.find(({ name }) => name === bankName)?.code;

/**
 * Codes are strings because of their leading zeros: '06' is found, while '6' is not. An unknown or
 * missing code gives undefined. The lists have no repeated codes, so the first match is the only
 * one.
 */
export const getEscrowBankName = (bankCode: string | null | undefined) =>
  EscrowBankCodeList.find(({ code }) => code === bankCode)?.name;
