/*
 * Bundles calls to the academy server about subjects, academies, their job offers, applications
 * and chat rooms. Each call names its endpoint and hands `callAcademyServer` a reader that picks
 * the wanted member out of the reply. The chat calls share one reader, and the members that
 * `roomSwitches` builds are spread into the same object, all sent through the one function given
 * to it.
 */
import type { AcademyChatRoom } from '@/records/academy';
import type { AcademyApplyItem } from '@/records/chat';
import type { AcademySubject } from '@/records/codes';
import type { Id } from '@/utils/ids';

import { callAcademyServer } from './snakeCaseServer';
import { path } from './query';
import { type RoomOfUser, roomSwitches } from './roomSwitches';

/**
 * Both the wrapper and its members may be absent, so readers go through `data?.` and may yield
 * undefined.
 */
interface Data<Payload> {
  data?: Partial<Payload>;
}

type RoomReply = { room: AcademyChatRoom };

/**
 * Passes on the room alone and drops whatever else the reply holds.
 */
const readRoom = ({ room }: Partial<RoomReply>) => ({ room });

export const AcademyApiService = {
  // The code serves as id, and the place in the reply becomes `orderSeq`, counted from 0: the
  // second subject gets 1. Sorting or filtering before the map would change these numbers.
  getAcademySubject: (signal?: AbortSignal) =>
    callAcademyServer<
      Data<{ list_subject: { code: string; name: string }[] }>,
      { academySubjects: AcademySubject[] }
    >('GET', '/common/getSubject', { signal }, ({ data }) => ({
      academySubjects: data?.list_subject?.map(({ code, name }, orderSeq) => ({
        id: code,
        name,
        orderSeq,
      })),
    })),

  // `Academy` is the caller's word for the shape; nothing checks it at run time.
  GetDetail: <Academy = object>(academy_id: Id, signal?: AbortSignal) =>
    callAcademyServer<Data<{ velmoacademy: Academy }>, { item: Academy }>(
      'GET',
      '/velmoacademy/getAcademyInfo',
      { query: { academy_id }, signal },
      ({ data }) => ({ item: data?.velmoacademy }),
    ),

  GetJobOffers: <Offer = object>(academy_id: Id, signal?: AbortSignal) =>
    callAcademyServer<Data<{ list_job_offer: Offer[] }>, { offers: Offer[] }>(
      'GET',
      '/jobOffer/mylist',
      { query: { academy_id }, signal },
      ({ data }) => ({ offers: data?.list_job_offer }),
    ),

  // Here the list lies at the top of the reply and not under `data`.
  GetApplies: (tutor_id: Id, signal?: AbortSignal) =>
    callAcademyServer<{ apply_list: AcademyApplyItem[] }, { list: AcademyApplyItem[] }>(
      'GET',
      '/velmoacademyApply',
      { query: { tutor_id }, signal },
      ({ apply_list }) => ({ list: apply_list }),
    ),

  GetChatRoom: ({ roomId, userId }: RoomOfUser, signal?: AbortSignal) =>
    callAcademyServer<RoomReply, RoomReply>(
      'GET',
      path`/chat/room/${roomId}`,
      { query: { user_id: userId }, signal },
      readRoom,
    ),

  Exit: ({ userId, roomId }: RoomOfUser) =>
    callAcademyServer<RoomReply, RoomReply>(
      'DELETE',
      '/chat/room',
      { query: { user_id: userId, room_id: roomId }, needUsingAlertOrSystemMessage: true },
      readRoom,
    ),

  ...roomSwitches((type, query) =>
    callAcademyServer<RoomReply, RoomReply>('POST', path`/chat/${type}`, { query }, readRoom),
  ),
};
