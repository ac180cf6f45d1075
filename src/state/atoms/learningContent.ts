/*
 * Holds one shared number, the member's learning content cash, without a default.
 */
import { sharedAtom } from '../sharedAtom';

export const MyLearningContentCashState = sharedAtom<number>('MyLearningContentCashState');
