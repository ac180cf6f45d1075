import type { CommunityType } from '@/records/community';
import type { Town } from '../../town';
import { parentBoard, salonPosts } from './parentBoards';
import { addPassCases } from './passCases';
import { addNeighbours } from './people';
import { mentoring, studentBoard, suggestions } from './studentBoards';
import { scrap, tell } from './tell';
import { tutorBoard } from './tutorBoard';

const boards: [CommunityType, typeof tutorBoard][] = [
  ['tutor', tutorBoard],
  ['mentoring', mentoring],
  ['tutor_parent', parentBoard],
  ['tutee', studentBoard],
  ['salon', salonPosts],
  ['learning_suggestion', suggestions],
];

/** Boards full of talk, and how tutors were admitted to their universities. */
export function fillCommunity(town: Town) {
  addNeighbours(town);
  for (const [type, board] of boards) {
    const posts = board.map((told) => tell(town, type, told));
    for (const [i, { id, userId }] of posts.entries()) {
      town.setMark(town.postAlarms, userId, id, true);
      // Something of every board is kept by somebody, also of those who have left since.
      if (i % 3 === 0) scrap(town, town.members.get(type === 'tutor' ? '101' : '201')!, [posts[i]]);
      if (i % 4 === 2) scrap(town, town.members.get('301')!, [posts[i]]);
    }
  }
  town.setMark(town.salonAlarms, '301', 1, true);
  addPassCases(town);
}
