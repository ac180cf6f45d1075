import { useRef } from 'react';

import { useLiveChatRoom } from '@/contexts/LiveChat';
import { AppLoading } from '@/platform/busy';
import type { AppNavigation } from '@/platform/navigation';
import type { AcademyChatRoom } from '@/records/academy';
import type { ChatRoom } from '@/records/chat';
import type { LoginUser } from '@/records/user';
import { AcademyApiService } from '@/services/AcademyApiService';
import { ChatApiService } from '@/services/ChatApiService';
import { refused } from '@/state/queries/refused';
import type { Id } from '@/utils/ids';
import { Parser } from '@/utils/Parser';
import { pause } from '@/platform/pause';
import { TIME_TO_READ } from '@/ui/components/toast/timeToRead';

/** A list needs only what is unread of a talk; the room shows it after all that was said before. */
function withWholeTalk(room: AcademyChatRoom): AcademyChatRoom {
  const { messages = [], unread_messages = [] } = room;
  const added = unread_messages.filter(({ id }) => !messages.some((one) => one.id === id));
  return { ...room, messages: [...messages, ...added], unread_messages: [] };
}

interface Options {
  roomId: Id;
  /** Of an academy's room. */
  jobOfferId?: Id;
  user?: LoginUser;
  navigation: AppNavigation;
  /** The room as a list had it. */
  initRoom?: ChatRoom;
}

/** The open room of the page, loaded from the server that keeps it. */
export function useLiveChatRoomContext({
  roomId,
  jobOfferId,
  user,
  navigation,
  initRoom,
}: Options) {
  const userId = user?.id;
  const isLoaded = useRef(false);

  async function loadAcademyRoom(signal: AbortSignal) {
    if (userId === undefined) return;
    const answer = await AcademyApiService.GetChatRoom({ roomId, userId }, signal);
    const { isSuccess, room } = answer;
    if (!isSuccess || !room?.members) return refused(answer);
    return Parser.convertAcademyChatRoom(withWholeTalk(room));
  }

  async function loadLessonRoom(signal: AbortSignal) {
    if (userId === undefined) return;
    AppLoading.manualLoading = true;
    const answer = await ChatApiService.GetDetail({ roomId, userId }, signal);
    AppLoading.manualLoading = false;
    if (answer.isSuccess && answer.room?.members) {
      isLoaded.current = true;
      return answer.room;
    }
    // A bad line may get better. Later only a refusal with its reason closes the room: there may be
    // a text that is not sent yet.
    if (signal.aborted || answer.isUnanswered) return;
    if (isLoaded.current && !answer.systemMessage) return;
    if (answer.systemMessage) await pause(TIME_TO_READ);
    navigation.goBack();
  }

  const module = jobOfferId === undefined ? 'lesson' : 'academy';
  return useLiveChatRoom(module, roomId, {
    queryKey: ['chat_room', roomId, userId],
    load: module === 'academy' ? loadAcademyRoom : loadLessonRoom,
    initRoom,
  });
}
