import { sharedAtom } from '@/state/sharedAtom';

export const MOST_CASES = 10;

/** How many cases the member has written, as the server last said. */
export const PassCaseCountState = sharedAtom<number>('PassCaseCountState');
