/** Groups of subjects that repeat what the others offer, by who asks for it most. */
export const popularGroups = [
  '유아 인기',
  '초등 인기',
  '중등 인기',
  '고등 인기',
  '사회인 인기',
] as const;
