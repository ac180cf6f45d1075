/*
 * Checks where notices lead, and whether the list closes before. Navigation and search are
 * replaced by functions that write the place into one shared array, so a case passes only if its
 * way opens exactly that one place.
 */
import { rootNavigation } from '@/platform/navigation';
import type { UserNotice } from '@/records/notification';

import { wayOf } from './landing';

const opened: unknown[] = [];
const open = (...place: unknown[]) => void opened.push(place);
jest.spyOn(rootNavigation, 'navigate').mockImplementation(open);
const search = {
  goSearchRequest: (type?: string) => open('requests', type),
  goSearchTutor: () => open('tutors'),
};
// Emptied in place, because open keeps hold of this very array.
beforeEach(() => opened.splice(0));

const data = (values: unknown) => ({ data: JSON.stringify(values) });

// A row holds the notice, whether its way leaves the list, and then the arguments of the one
// expected call.
test.each<[UserNotice, leavesList: boolean, ...unknown[]]>([
  [data({ landing: 'lesson_request', type: 'offering' }), true, 'requests', 'offering'],
  [data({ landing: 'lesson_request', type: '' }), true, 'requests', undefined],
  [
    {
      ...data({ landing: 'community_board', communityId: 7, type: 'tutee' }),
      landing: 'my_lesson',
    },
    false,
    'CommunityGalleryPageDetail',
    { id: 7, communityType: 'tutee', themeId: undefined },
  ],
  [
    data({ landing: 'my_lesson_request' }),
    false,
    'LessonRequestDetailPage',
    { lessonRequest: { id: 0 } },
  ],
  [{ landing: 'manage_auth' }, false, 'AuthenticationPage', {}],
  [{ landing: 'tutor_list', ...data({ landing: 'unheard of' }) }, true, 'tutors'],
  // What can't be read stands in nobody's way.
  [{ landing: 'chat_room_list', data: '{"landing":' }, true, 'ChatTab'],
  [{ landing: 'tutee_list', data: 'null' }, true, 'requests', undefined],
  [{ landing: 'my_lesson', data: '' }, true, 'MyLessonRequestListPage'],
])('%j', (notice, leavesList, ...place) => {
  const way = wayOf(notice, search);
  way?.open();
  expect(!!way?.leavesList).toBe(leavesList);
  expect(opened).toEqual([place]);
});

// toString is a name that plain objects inherit: it would be found if the switch gave way to a
// lookup in an object.
test.each(['chat_room', 'matching_check', 'toString', undefined])('%s leads nowhere', (landing) => {
  expect(wayOf({ landing }, search)).toBeUndefined();
});
