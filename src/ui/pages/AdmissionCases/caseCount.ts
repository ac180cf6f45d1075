import { sharedAtom } from '@/state/sharedAtom';

export const MOST_CASES = 10;
export const TOO_MANY = `합격사례는 최대 ${MOST_CASES}개까지 등록 가능합니다.`;
export const WRITTEN = '합격사례가 등록되어 커뮤니티 활동점수\n5점이 적립되었습니다.';

/** How many cases the member has written, as the server last said. */
export const PassCaseCountState = sharedAtom<number>('PassCaseCountState');
