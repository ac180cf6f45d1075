import type { ProfileInfoText } from '@/utils/profileInfo';

const MORE = '...';

/** What a tutor reads beside the name of a student or parent. */
export const factsForTutor = (
  nickname: string,
  { firstInfoText: first, secondInfoText: second }: ProfileInfoText,
): string[] => [
  nickname,
  first,
  nickname.length + first.length + second.length > 27 ? MORE : second,
];

/** What a student or parent reads beside the name of the tutor, in one piece. */
export function textForLearner(
  nickname: string,
  { firstInfoText: first, secondInfoText: second }: ProfileInfoText,
): string {
  const room = 23 - nickname.length;
  const start = first.slice(0, Math.max(0, room));
  if (first.length > room) return `${start} ${MORE}`;
  const isWhole = nickname.length + first.length + second.length <= 26;
  return `${start} ${isWhole ? second : second.slice(0, room - first.length) + MORE}`;
}
