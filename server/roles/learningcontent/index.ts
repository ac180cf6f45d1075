/*
 * Joins the operations for study files, reviews, cash and partnership into one table and adds the
 * category list; of two equal route keys the later spread would win.
 */
import type { Operations } from '../../call';
import { cashOperations } from './cash';
import { categories } from './categories';
import { fileOperations } from './files';
import { partnershipOperations } from './partnership';
import { reviewOperations } from './reviews';

export const learningcontent: Operations = {
  'GET /api/learningcontent/category': () => ({ list: categories }),
  ...fileOperations,
  ...reviewOperations,
  ...cashOperations,
  ...partnershipOperations,
};
