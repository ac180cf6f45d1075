/*
 * Hands out nicknames that no other account in the town has, either drawn at random or chosen by
 * the member.
 */
import { Refusal } from '../../call';
import type { Account } from '../../records/account';
import type { Town } from '../../town';

const adjectives = ['반짝이는', '꾸준한', '씩씩한', '다정한', '호기심많은', '느긋한', '야무진'];
const animals = ['수달', '부엉이', '고래', '다람쥐', '펭귄', '여우', '거북이', '판다'];
const pick = (words: string[]) => words[Math.floor(Math.random() * words.length)];

export function randomNickname(town: Town): string {
  for (;;) {
    // The number runs from 100 to 999, which gives 7 × 8 × 900 = 50,400 possible names.
    const name = `${pick(adjectives)}${pick(animals)}${Math.floor(Math.random() * 900) + 100}`;
    if (!isTaken(town, name)) return name;
  }
}

/**
 * Passing by leaves out the member's own account, so keeping one's nickname isn't refused.
 * Withdrawn accounts still hold theirs.
 */
const isTaken = (town: Town, nickname: string, by?: Account) =>
  town.members.find((member) => member.nickname === nickname && member !== by) !== undefined;

export function takeNickname(town: Town, nickname: string, by?: Account) {
  if (isTaken(town, nickname, by)) {
    throw new Refusal('이미 사용 중인 닉네임이에요. 다른 닉네임을 입력해주세요.');
  }
  return nickname;
}
