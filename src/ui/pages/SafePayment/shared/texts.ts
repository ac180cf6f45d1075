import type { EscrowClass } from '@/records/escrow';
import { Parser } from '@/utils/Parser';

/** 320,000원 */
export const won = (amount: number | undefined) => `${Parser.numberWithCommas(amount ?? 0)}원`;

/** 2024.03.05 */
export const dotted = (date: string | undefined) => Parser.formatDate2(date?.slice(0, 10)) ?? '';

/** 수학, 영어, 국어 */
export const allSubjects = ({ subjects = [] }: Pick<EscrowClass, 'subjects'>) =>
  Parser.joinNames(subjects);
