/*
 * Puts the room menu over the lesson conversation, and takes the input bar away once the other
 * member's account carries a deletion date; the messages stay readable.
 */
import { useAtomValue } from 'jotai';

import { ChatRoomSelector } from '@/contexts/LiveChat';

import { ChattingView } from './ChattingView';
import { RoomMenu } from './RoomMenu';
import type { RoomBodyProps } from './types';

/** A tutor talks to a student or parent about their request. */
export function ChatRoomWithLessonRequestView({
  showToast,
  onChatExit,
  onBlockExit,
}: RoomBodyProps) {
  const { target } = useAtomValue(ChatRoomSelector);
  return (
    <>
      <RoomMenu
        moduleType="lesson"
        showToast={showToast}
        handleShowToast={showToast}
        onChatExit={onChatExit}
        onBlockExit={onBlockExit}
      />
      <ChattingView moduleType="lesson" hideInput={!!target?.user?.deletedAt} />
    </>
  );
}
