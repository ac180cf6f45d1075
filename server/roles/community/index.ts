/*
 * Joins four operation tables into one; if two of them shared a key, the later spread would win.
 */
import type { Operations } from '../../call';
import { activityOperations } from './activity';
import { passCaseOperations } from './passCases';
import { postOperations } from './posts';
import { replyOperations } from './replies';

export const community: Operations = {
  ...postOperations,
  ...replyOperations,
  ...activityOperations,
  ...passCaseOperations,
};
