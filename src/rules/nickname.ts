import { withoutOpenLetter } from '@/utils/inputRules';
import { Utility } from '@/utils/Utility';

const LONGEST = 12;
const SHORTEST = 2;

/** What is wrong with a nickname. */
export function nicknameFault(text: string): string | undefined {
  if (!Utility.isValidNickname(text)) return '&?=/+,#%를 제외한 특수문자만 사용 가능합니다.';
  if (!Utility.isValidKorean(text)) return '사용할 수 없는 닉네임입니다.';
  return undefined;
}

/** As `nicknameFault`, but a letter at the end may still become a syllable. */
export const unfinishedFault = (text: string) => nicknameFault(withoutOpenLetter(text));

/**
 * What the field holds after a change. One that makes it too long is refused, but for what the last
 * syllable hands over to the next: 탛 becomes 타 before 하.
 */
export function fittingNickname(text: string, held: string): string {
  if (text.length <= LONGEST) return text;
  const isOneMore = held.length === LONGEST && text.length === LONGEST + 1;
  const hasPassedOn = text.startsWith(held.slice(0, -1)) && !text.endsWith(held.slice(-1));
  return isOneMore && hasPassedOn ? text.slice(0, LONGEST) : held;
}

/** The nickname as it is sent; nothing when it is too short. */
export function normalNickname(text: string): string | undefined {
  const nickname = text.replace(/\s+/g, ' ').trim();
  return nickname.length >= SHORTEST ? nickname : undefined;
}
