import { AcademyAdApiService } from '@/services/AcademyAdApiService';
import { AcademyApiService } from '@/services/AcademyApiService';
import { ChatApiService } from '@/services/ChatApiService';
import { done, logged, minji, some, state, type Rows } from './rows';

const academyRoom = { userId: minji, roomId: 8201 };
export const academies: Rows<typeof AcademyApiService & typeof AcademyAdApiService> = {
  GetJobOffers: [
    () => AcademyApiService.GetJobOffers('8001'),
    { offers: [{ job_offer_id: 8101, velmoacademy: { academy_id: '8001' } }] },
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
