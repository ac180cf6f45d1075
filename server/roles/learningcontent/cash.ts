/*
 * Answers the membership price and a member's cash balance, with a page of past movements on
 * request.
 */
import { balanceOf } from '../../cash';
import type { Operations } from '../../call';
import { pageOf } from '../../page';

export const cashOperations: Operations = {
  'GET /api/learningcontent/membership/price': () => ({ price: 198_000 }),
  'GET /api/learningcontent/cash': ({ town, query }) => {
    const userId = query.text('userId') ?? '';
    const type = query.text('type');
    // The type 'use' keeps what was spent, any other type what came in. The list is sent only if a
    // type was given.
    const moves = town.cash
      .filter((entry) => entry.userId === userId && (type === 'use') === entry.cash < 0)
      .sort((a, b) => b.createdAt.localeCompare(a.createdAt));
    return {
      myCash: balanceOf(town, userId),
      ...(type && { list: pageOf(moves, query.page, 10) }),
    };
  },
};
