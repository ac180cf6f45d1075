import type { Operations } from '../../call';
import { careerOperations } from './careers';
import { introductionOperations } from './introduction';
import { neighbourhoodOperations } from './neighbourhood';
import { offerOperations } from './offers';
import { requestOperations } from './requests';
import { reviewOperations } from './reviews';
import { tutorOperations } from './tutors';

export const lesson: Operations = {
  ...requestOperations,
  ...offerOperations,
  ...tutorOperations,
  ...introductionOperations,
  ...careerOperations,
  ...reviewOperations,
  ...neighbourhoodOperations,
};
