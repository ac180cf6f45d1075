/*
 * Merges the route tables of the lesson modules into one, keyed by method and path. Where two
 * tables hold the same key, the one spread later wins without a word, so keys must stay distinct.
 */
import type { Operations } from '../../call';
import { academyOperations } from './academies';
import { careerOperations } from './careers';
import { introductionOperations } from './introduction';
import { matchingOperations } from './matchings';
import { offerOperations } from './offers';
import { placeOperations } from './places';
import { requestOperations } from './requests';
import { reviewOperations } from './reviews';
import { tutorOperations } from './tutors';

export const lesson: Operations = {
  ...requestOperations,
  ...offerOperations,
  ...matchingOperations,
  ...tutorOperations,
  ...introductionOperations,
  ...careerOperations,
  ...reviewOperations,
  ...academyOperations,
  ...placeOperations,
};
