import type { Operations } from '../../call';
import { offerOperations } from './offers';
import { requestOperations } from './requests';
import { reviewOperations } from './reviews';
import { tutorOperations } from './tutors';

export const lesson: Operations = {
  ...requestOperations,
  ...offerOperations,
  ...tutorOperations,
  ...reviewOperations,
};
