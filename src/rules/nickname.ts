import { Utility } from '@/utils/Utility';

export const LONGEST_NICKNAME = 12;
const SHORTEST = 2;

/** What is wrong with a nickname while it is typed. */
export function nicknameFault(text: string): string | undefined {
  if (!Utility.isValidNickname(text)) return '&?=/+,#%를 제외한 특수문자만 사용 가능합니다.';
  if (!Utility.isValidKorean(text)) return '사용할 수 없는 닉네임입니다.';
  return undefined;
}

/** The nickname as it is sent; nothing when it is too short. */
export function normalNickname(text: string): string | undefined {
  const nickname = text.replace(/\s+/g, ' ').trim();
  return nickname.length >= SHORTEST ? nickname : undefined;
}
