import type { Operations } from '../../call';

export const learningcontent: Operations = {
  'GET /api/learningcontent/category': () => ({ list: [] }),
};
