import { AcademyAdApiService } from '@/services/AcademyAdApiService';
import { AcademyApiService } from '@/services/AcademyApiService';
import { AcademyApplyApiService } from '@/services/AcademyApplyApiService';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import { ChatApiService } from '@/services/ChatApiService';
import { done, logged, minji, some, state, text, type Rows } from './rows';

const academyRoom = { userId: minji, roomId: 8201 };
export const academies: Rows<
  typeof AcademyApiService &
    typeof AcademyAdApiService &
    typeof AcademyOfferApiService &
    typeof AcademyApplyApiService
> = {
  GetJobOffers: [
    () => AcademyApiService.GetJobOffers('8001'),
    { offers: [{ job_offer_id: 8101, velmoacademy: { academy_id: '8001' } }] },
  ],
  GetDetail: [
    () => AcademyOfferApiService.GetDetail({ userId: minji, jobOfferId: 8101 }),
    { item: { job_offer_id: 8101, state: '응답대기', chat_room_id: 8201 } },
  ],
  Accept: [
    () => AcademyApplyApiService.Accept({ userId: minji, jobOfferId: 8101 }),
    { applyResult: { chatRoomId: 8201, applyAt: text } },
    () => AcademyOfferApiService.GetDetail({ userId: minji, jobOfferId: 8101 }),
    { item: { state: '1:1문의중', apply_at: text } },
  ],
  block: [
    () => AcademyOfferApiService.block({ userId: minji, academyId: '8001' }),
    done,
    () => AcademyApiService.GetApplies(minji),
    { list: [] },
  ],
  GetChatRoom: [
    () => AcademyApiService.GetChatRoom(academyRoom),
    { room: { id: 8201, messages: [{ academy_id: '8001' }] } },
    () => ChatApiService.GetUnreadChatMessage(minji, 'academy'),
    { academy: [] },
  ],
  Exit: [
    () => AcademyApiService.Exit(academyRoom),
    { room: { id: 8201 } },
    () => AcademyApiService.GetApplies(minji),
    { list: [] },
  ],
  SaveBookmark: [
    () => AcademyApiService.SaveBookmark({ ...academyRoom, isBookmarked: true }),
    { room: { isBookmarked: true } },
  ],
  SaveAlarm: [
    () => AcademyApiService.SaveAlarm({ ...academyRoom, isAlarm: false }),
    { room: { isAlarmed: false } },
  ],
  GetAcademyAdBanner: [
    () => AcademyAdApiService.GetAcademyAdBanner({ userId: minji, userRole: 'tutor' }),
    { list: some({ job_offer_id: 8101 }) },
  ],
  UpdateExposure: [
    () =>
      AcademyAdApiService.UpdateExposure({
        userId: minji,
        history: [{ advertising_id: 8101, count: 3 }],
      }),
    done,
    state('logs'),
    logged({ kind: 'exposure', list_advertising: [{ advertising_id: 8101, count: 3 }] }),
  ],
};
