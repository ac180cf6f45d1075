/*
 * Puts the room menu over the lesson conversation and decides whether the input bar is shown.
 */
import { useAtomValue } from 'jotai';

import { ChatRoomSelector } from '@/contexts/LiveChat';
import { isSafePaymentRefused } from '@/rules/offer';

import { ChattingView } from './ChattingView';
import { RoomMenu } from './RoomMenu';
import type { RoomBodyProps } from './types';

/** A student or parent talks to a tutor. */
export function ChatRoomWithLessonTutorView({ showToast, onChatExit, onBlockExit }: RoomBodyProps) {
  const { room, target } = useAtomValue(ChatRoomSelector);
  // A refusal of safe payment hides the bar just as the tutor's withdrawal does; either one is
  // enough.
  const isRefused = isSafePaymentRefused(room?.lessonOffer);
  return (
    <>
      <RoomMenu
        moduleType="lesson"
        showToast={showToast}
        handleShowToast={showToast}
        onChatExit={onChatExit}
        onBlockExit={onBlockExit}
      />
      <ChattingView moduleType="lesson" hideInput={isRefused || !!target?.user?.deletedAt} />
    </>
  );
}
