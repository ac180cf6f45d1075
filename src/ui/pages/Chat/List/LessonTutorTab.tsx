import { useAtomValue, useSetAtom } from 'jotai';
import { type ComponentProps, useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { ChatRoomFilterState, isOfModule, keepAllRooms } from '@/contexts/LiveChat';
import type { ChatRoom } from '@/records/chat';
import { ChatRoomListState } from '@/state/atoms/chat';
import { Layout } from '@/theme';
import type { Id } from '@/utils/ids';

import { useChatRooms } from '../useChatRooms';
import { RequestFilter, useRequestFilter } from './RequestFilter';
import { TutorRooms } from './TutorRooms';

/** Narrows the shared list while the tab shows. */
function useRoomFilter(keeps: (room: ChatRoom) => boolean) {
  const setFilter = useSetAtom(ChatRoomFilterState);
  useEffect(() => setFilter(keeps), [setFilter, keeps]);
  useEffect(() => () => setFilter(keepAllRooms), [setFilter]);
}

/** All rooms of a student or parent with tutors. */
export function LessonTutorTab({ selectedRequestId }: { selectedRequestId?: Id }) {
  const { isKept, ...filter } = useRequestFilter(selectedRequestId);
  useRoomFilter(isKept);
  const { missing } = useChatRooms('lesson');
  return (
    <View style={Layout.fit}>
      <RequestFilter {...filter} />
      <TutorRooms hasRequest={!!filter.choice.request} missing={missing} />
    </View>
  );
}

const isBookmarked = ({ lessonOffer }: ChatRoom) => lessonOffer?.tutor?.isBookmark === true;

function Bookmarked({ missing }: Pick<ComponentProps<typeof TutorRooms>, 'missing'>) {
  const { isKept, ...filter } = useRequestFilter();
  useRoomFilter(useCallback((room: ChatRoom) => isBookmarked(room) && isKept(room), [isKept]));
  return (
    <View style={Layout.fit}>
      <RequestFilter {...filter} />
      <TutorRooms hasRequest={!!filter.choice.request} missing={missing} />
    </View>
  );
}

const LoadedBookmarked = () => <Bookmarked missing={useChatRooms('lesson').missing} />;

/**
 * The rooms with tutors whom the member has bookmarked, out of those that the first tab has loaded.
 * After a reload of the browser this tab may be the only one that was opened.
 */
export function BookmarkLessonTutorTab() {
  const hasRooms = useAtomValue(ChatRoomListState).some(isOfModule('lesson'));
  const [isLoaded] = useState(hasRooms);
  return isLoaded ? <Bookmarked /> : <LoadedBookmarked />;
}
