/*
 * Checks the order in which standingOf weighs a job's fields: a closed offer beats a waiting
 * state, and talking needs both its state and a room, whose id may be a number or text.
 */
import type { JobOffer } from '@/records/academy';

import { type JobStanding, standingOf } from './job';

const noRoom = '00000000-0000-0000-0000-000000000000';

test.each<[JobOffer, JobStanding]>([
  [{}, 'open'],
  [{ state: '응답대기', chat_room_id: 7 }, 'offered'],
  [{ state: '응답대기', offer_state: 'closed' }, 'closed'],
  [{ state: '1:1문의중', chat_room_id: 7 }, 'talking'],
  [{ state: '1:1문의중', chat_room_id: '7f3c' }, 'talking'],
  // Who has left the talk may begin another.
  [{ state: '1:1문의중', chat_room_id: noRoom }, 'open'],
  [{ state: '1:1문의중', chat_room_id: '' }, 'open'],
  [{ chat_room_id: 7 }, 'open'],
])('%j is %s', (job, standing) => {
  expect(standingOf(job)).toBe(standing);
});
