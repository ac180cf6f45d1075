/*
 * States what the chat service must answer, in rows of a call, its expected reply, a follow-up and
 * what that must show. Settings and leaving answer just `done`, so their follow-up reads the room
 * list again to see the change.
 */
import { ChatApiService } from '@/services/ChatApiService';
import { done, minji, seojun, some, stage, text, type Rows } from './rows';

/**
 * A function, so the room id is read from `stage` when a row runs and not when the table loads.
 */
const own = () => ({ userId: seojun, roomId: stage.deal.chatRoomId });
/**
 * Returns a function, so `rooms(seojun)` can stand in a row as it is.
 */
const rooms = (userId: string) => () => ChatApiService.GetList({ moduleType: 'lesson', userId });
/**
 * After `GetDetail` both messages are still expected among the unread ones, so fetching a lesson
 * room does not mark it as read.
 */
export const chats: Rows<typeof ChatApiService> = {
  GetList: [
    rooms(seojun),
    {
      rooms: [{ members: [{}, {}], messages: [{}, {}], lessonOffer: { tutor: { id: minji } } }],
    },
  ],
  GetDetail: [
    () => ChatApiService.GetDetail(own()),
    { room: { paymentMethod: 'escrow', lessonOffer: { classes: [{ id: 5001 }] } } },
    () => ChatApiService.GetUnreadChatMessage(seojun, 'lesson'),
    { lesson: [{ messages: [{}, {}] }] },
  ],
  Exit: [() => ChatApiService.Exit(own()), done, rooms(seojun), { rooms: [] }],
  SaveBookmark: [
    () => ChatApiService.SaveBookmark({ ...own(), isBookmarked: true }),
    done,
    rooms(seojun),
    { rooms: [{ isBookmarked: true }] },
  ],
  SaveAlarm: [
    () => ChatApiService.SaveAlarm({ ...own(), isAlarm: false }),
    done,
    rooms(seojun),
    { rooms: [{ isAlarm: false }] },
  ],
  AgreeChatRule: [
    () => ChatApiService.AgreeChatRule(own()),
    done,
    rooms(seojun),
    { rooms: [{ members: some({ userId: seojun, agreedAt: text }) }] },
  ],
  GetUnreadChatMessage: [
    () => ChatApiService.GetUnreadChatMessage(minji, 'lesson'),
    {
      lesson: [{ messages: [{}, {}], lessonOffer: { showProgressPopup: true } }],
      academy: [{ id: 8201, messages: [{}] }],
    },
  ],
};
