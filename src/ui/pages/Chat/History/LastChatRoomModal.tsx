/*
 * Fetches the room named in the screen's params and hands its messages to the chat's message list
 * inside a bottom sheet. The query gives the room, gives nothing when it was aborted or
 * unanswered, or closes the sheet when the answer holds no room. From the room comes the other
 * member, whose last read message reaches the list through ReadUpToContext.
 */
import { useAtomValue } from 'jotai';
import { useMemo } from 'react';

import { useAppNavigation, useScreenParams } from '@/platform/navigation';
import { pause } from '@/platform/pause';
import type { ChatRoom } from '@/records/chat';
import { memberIdOf } from '@/rules/member';
import { ChatApiService } from '@/services/ChatApiService';
import { LoginUserIDState } from '@/state/atoms/session';
import { useSyncQuery } from '@/state/queries/useSyncQuery';
import { Color } from '@/theme';
import { NotLoaded } from '@/ui/components/loaders/NotLoaded';
import { FullSizeBottomSheet } from '@/ui/components/sheets/FullSizeBottomSheet';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';
import { usePageToast } from '@/ui/components/toast/usePageToast';
import { sameId } from '@/utils/ids';

import { ChatMessageListView } from '../Messages/ChatMessageListView';
import { ReadUpToContext } from '../Messages/ConversationContext';

/** What was said in a room, to look back at without entering it. */
export default function LastChatRoomModal() {
  const { roomId } = useScreenParams<'LastChatRoomModal'>();
  const userId = useAtomValue(LoginUserIDState);
  const navigation = useAppNavigation();
  const { toast, showToast } = usePageToast();

  // The user's id is part of the key, so a room held for one login isn't shown to the next.
  const { data: room, missing } = useSyncQuery<ChatRoom>(
    ['chat_history', roomId, userId],
    async ({ signal }) => {
      // The query is enabled only when both ids are known, which is what makes the assertions
      // hold.
      const ids = { roomId: roomId!, userId: userId! };
      const answer = await ChatApiService.GetDetail(ids, signal);
      if (answer.isSuccess && answer.room) return answer.room;
      // A bad line may get better.
      if (signal.aborted || answer.isUnanswered) return;
      // The sheet closes either way, but an answer with a message first leaves time to read it.
      if (answer.systemMessage) await pause(TIME_TO_READ);
      navigation.goBack();
    },
    { enabled: roomId !== undefined && userId !== undefined },
  );

  // The first member who isn't the logged-in user. It is undefined until the room is there, or
  // when nobody else is in it, and the read mark then falls back to 0.
  const target = useMemo(
    () => room?.members?.find((member) => !sameId(memberIdOf(member), userId)),
    [room, userId],
  );
  return (
    <FullSizeBottomSheet title="채팅내역" bgColor={Color.Grayscale_1} toast={toast}>
      {missing && <NotLoaded {...missing} title="대화를 불러오지 못했어요" />}
      {room && (
        <ReadUpToContext value={target?.lastReadMessageId ?? 0}>
          <ChatMessageListView
            messages={room.messages ?? []}
            loadedUpTo={Infinity}
            target={target}
            showToast={showToast}
          />
        </ReadUpToContext>
      )}
    </FullSizeBottomSheet>
  );
}
