import { useSetAtom } from 'jotai';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { ChatRoomFilterState, isLessonRoom, keepAllRooms } from '@/contexts/LiveChat';
import type { ChatListEntry } from '@/records/chat';
import { Layout } from '@/theme';
import type { Id } from '@/utils/ids';

import { useChatRooms } from '../useChatRooms';
import { RequestFilter, useRequestFilter } from './RequestFilter';
import { TutorRooms } from './TutorRooms';

/** Narrows the shared list while the tab shows. */
function useRoomFilter(keeps: (entry: ChatListEntry) => boolean) {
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

const isBookmarked = (entry: ChatListEntry) =>
  isLessonRoom(entry) && entry.lessonOffer?.tutor?.isBookmark === true;

/** The rooms with tutors whom the member has bookmarked, out of those that were loaded. */
export function BookmarkLessonTutorTab() {
  const { isKept, ...filter } = useRequestFilter();
  useRoomFilter(
    useCallback((entry: ChatListEntry) => isBookmarked(entry) && isKept(entry), [isKept]),
  );
  return (
    <View style={Layout.fit}>
      <RequestFilter {...filter} />
      <TutorRooms hasRequest={!!filter.choice.request} />
    </View>
  );
}
