/*
 * Chooses the view of a room's body by kind and passes the remaining props on as they are; the
 * admin view takes none.
 */
import { memo } from 'react';

import type { ChatRoomBody } from './chatRoom';
import { ChatRoomWithLessonTutorView } from '../Progress/Parent/ChatRoomWithLessonTutorView';
import { ChatRoomWithLessonRequestView } from '../Progress/Tutor/ChatRoomWithLessonRequestView';
import { ChatRoomFromAcademyTutorView } from './ChatRoomFromAcademyTutorView';
import { ChatRoomWithAdminView } from './ChatRoomWithAdminView';
import type { RoomBodyProps } from './types';

/**
 * The component is memoised, so a header element or callback created anew by the parent redraws
 * the body even if nothing visible changed.
 */
interface Props extends RoomBodyProps {
  /**
   * While the kind is undefined, nothing is drawn.
   */
  kind?: ChatRoomBody;
}

/** What stands below the header: it depends on whom the member talks to. */
export const RoomBody = memo(function RoomBody({ kind, ...props }: Props) {
  switch (kind) {
    case 'academy':
      return <ChatRoomFromAcademyTutorView {...props} />;
    case 'admin':
      return <ChatRoomWithAdminView />;
    case 'tutor':
      return <ChatRoomWithLessonTutorView {...props} />;
    case 'request':
      return <ChatRoomWithLessonRequestView {...props} />;
    default:
      return null;
  }
});
