/*
 * Lists what the academy, job offer, application and coupon services must answer, with a row per
 * method. A row holds a call and the reply expected of it, and may add a follow-up, which is given
 * the first reply, and what that must show. The follow-up is what proves a change when the method
 * itself answers no more than `done`. Ids such as 8101 and 8601 belong to the data that rows start
 * from, and a row that needs another state brings it about in its own first call.
 */
import { AcademyAdApiService } from '@/services/AcademyAdApiService';
import { AcademyApiService } from '@/services/AcademyApiService';
import { AcademyApplyApiService } from '@/services/AcademyApplyApiService';
import { AcademyOfferApiService } from '@/services/AcademyOfferApiService';
import { ChatApiService } from '@/services/ChatApiService';
import { CouponbookApiService } from '@/services/CouponbookApiService';
import { SEOUL } from '../scenarios/build';
import type { CouponKind } from '@/records/couponbook';
import { done, logged, minji, seojun, some, state, text, type Rows } from './rows';

/**
 * Room 8201 is the one of offer 8101 from academy 8001, so rows that use the room and rows that
 * use the offer touch the same records.
 */
const academyRoom = { userId: minji, roomId: 8201 };
/**
 * Offer 8103 is for applying and bookmarking; 8101 is one that this member has already received
 * and that waits for an answer.
 */
const job = { userId: minji, jobOfferId: 8103 };
/**
 * This and the two helpers below are functions, so nothing is sent while the tables load and each
 * use reads the state of that moment.
 */
const detail = () => AcademyOfferApiService.GetDetail(job);
const apply = () => AcademyApplyApiService.Apply({ ...job, introduce: '안녕하세요!' });
const letters = () => AcademyApplyApiService.GetRecentList(minji);

/**
 * The follow-up of `GetChatRoom` shows that opening the room counts as reading it: the unread
 * academy messages are gone. `UpdateExposure` answers only `done`, so its effect is looked for in
 * the server's `logs`.
 */
export const academies: Rows<typeof AcademyApiService & typeof AcademyAdApiService> = {
  GetJobOffers: [
    () => AcademyApiService.GetJobOffers('8001'),
    {
      offers: some({
        job_offer_id: 8101,
        velmoacademy: expect.objectContaining({ academy_id: '8001' }),
      }),
    },
  ],
  GetDetail: [
    () => AcademyApiService.GetDetail('8001'),
    { item: { name: '생각자람 수학학원', business_type: 'BUSINESS_TYPE_01' } },
  ],
  GetChatRoom: [
    () => AcademyApiService.GetChatRoom(academyRoom),
    { room: { id: 8201, messages: [{ academy_id: '8001' }] } },
    () => ChatApiService.GetUnreadChatMessage(minji, 'academy'),
    { academy: [] },
  ],
  Exit: [
    async () => {
      // Accepted first, so that `Exit` leaves a room whose offer has moved from `응답대기` to
      // `1:1문의중`. The follow-up then wants the offer gone from the applies and from the completed
      // ones alike.
      await AcademyApplyApiService.Accept({ userId: minji, jobOfferId: 8101 });
      return AcademyApiService.Exit(academyRoom);
    },
    { room: { id: 8201 } },
    async () => ({
      applies: await AcademyApiService.GetApplies(minji),
      completed: await AcademyOfferApiService.GetCompletedList(minji),
    }),
    { applies: { list: [] }, completed: { list: [] } },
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

/**
 * In `SearchList` the empty `cityIds` beside a state must not shut out everything, since offer
 * 8110 is still expected, and a page past the end is a success with an empty list. `block` is
 * checked through the applies: with academy 8001 blocked, its offer 8101 must no longer be there.
 */
export const jobs: Rows<typeof AcademyOfferApiService> = {
  GetDetail: [
    () => AcademyOfferApiService.GetDetail({ userId: minji, jobOfferId: 8101 }),
    { item: { job_offer_id: 8101, state: '응답대기', chat_room_id: 8201 } },
  ],
  SearchList: [
    () => AcademyOfferApiService.SearchList({ userId: minji, page: 1 }),
    { list: some({ job_offer_id: 8103, is_vip: '1' }) },
    async () => ({
      byWord: await AcademyOfferApiService.SearchList({ userId: minji, keyword: '코딩교실' }),
      byFilter: await AcademyOfferApiService.SearchList({
        userId: minji,
        stateIds: [SEOUL],
        cityIds: [],
        subjectIds: ['4'],
        salaryType: ['SALARY_TYPE_06'],
      }),
      pastTheEnd: await AcademyOfferApiService.SearchList({ userId: minji, page: 9 }),
    }),
    {
      byWord: { list: some({ velmoacademy: expect.objectContaining({ name: '물결 코딩교실' }) }) },
      byFilter: { list: [{ job_offer_id: 8110 }] },
      pastTheEnd: { ...done, list: [] },
    },
  ],
  AddBookmark: [
    () => AcademyOfferApiService.AddBookmark(job),
    done,
    async () => ({
      detail: await detail(),
      list: await AcademyOfferApiService.GetBookmarkingList(minji),
    }),
    {
      detail: { item: { is_bookmarked: true, zzim_count: 1206 } },
      list: { list: [{ job_offer_id: 8103 }] },
    },
  ],
  RemoveBookmark: [
    async () => {
      // The bookmark is set here first, because the list starts out empty and would look right
      // even if removing did nothing.
      await AcademyOfferApiService.AddBookmark(job);
      return AcademyOfferApiService.RemoveBookmark(job);
    },
    done,
    () => AcademyOfferApiService.GetBookmarkingList(minji),
    { ...done, list: [] },
  ],
  GetReceivedList: [
    () => AcademyOfferApiService.GetReceivedList(minji),
    { list: [{ job_offer_id: 8101, state: '응답대기' }] },
  ],
  block: [
    () => AcademyOfferApiService.block({ userId: minji, academyId: '8001' }),
    done,
    () => AcademyApiService.GetApplies(minji),
    { list: [] },
  ],
  report: [
    () => AcademyOfferApiService.report({ tutorId: minji, jobOfferId: 8103, comment: '허위' }),
    done,
    state('logs'),
    logged({ kind: 'jobReport', comment: '허위' }),
  ],
};

/**
 * `Apply` is followed from four sides: the offer, the completed list, the letters and the new
 * room, whose id comes from the reply. `Accept` must hand back room 8201, which the offer already
 * has, and not open another. `RemoveBookmark` counts on member 106 having letter 8401 from the
 * start.
 */
export const applications: Rows<typeof AcademyApplyApiService> = {
  Apply: [
    apply,
    { applyResult: { chatRoomId: expect.any(Number), applyAt: text } },
    async ({ applyResult: { chatRoomId: roomId } }) => ({
      detail: await detail(),
      completed: await AcademyOfferApiService.GetCompletedList(minji),
      letters: await letters(),
      room: await AcademyApiService.GetChatRoom({ userId: minji, roomId }),
    }),
    {
      detail: { item: { state: '1:1문의중', count_apply: 133 } },
      completed: { list: [{ job_offer_id: 8103 }] },
      letters: { list: [{ apply_introduce: '안녕하세요!', is_bookmarked: false }] },
      room: { room: { messages: [{ message: expect.stringContaining('안녕하세요!') }] } },
    },
  ],
  Accept: [
    () => AcademyApplyApiService.Accept({ userId: minji, jobOfferId: 8101 }),
    { applyResult: { chatRoomId: 8201, applyAt: text } },
    () => AcademyOfferApiService.GetDetail({ userId: minji, jobOfferId: 8101 }),
    { item: { state: '1:1문의중', apply_at: text } },
  ],
  AddBookmark: [
    async () => {
      await apply();
      // `Apply` answers with the room and not with the letter's id, so the id is read from the
      // recent letters, where the one just sent is the first.
      const { apply_id } = (await letters()).list![0];
      return AcademyApplyApiService.AddBookmark({
        userId: minji,
        applyId: apply_id!,
        title: '인사',
      });
    },
    done,
    () => AcademyApplyApiService.GetBookmarkedList(minji),
    { list: [{ apply_introduce: '안녕하세요!', is_bookmarked: true }] },
  ],
  RemoveBookmark: [
    () => AcademyApplyApiService.RemoveBookmark({ userId: '106', applyId: 8401 }),
    done,
    () => AcademyApplyApiService.GetBookmarkedList('106'),
    { ...done, list: [] },
  ],
};

const coupon = (couponbookId: number) => ({ userId: minji, couponbookId });
/**
 * Sends its request as soon as it is called, so rows wrap it in a function; the member is `minji`
 * unless another is given.
 */
const list = (exposureType: CouponKind, userId = minji) =>
  CouponbookApiService.List({ userId, page: 1, exposureType });

/**
 * `List` asks for the same kind, `academy`, as two members: the tutor gets an empty list and the
 * parent coupon 8631. After `Use` the coupon must stay in its list, marked as used, and not
 * vanish.
 */
export const coupons: Rows<typeof CouponbookApiService> = {
  List: [
    () => list('life'),
    { list: some({ id: 8601, code: text }, { id: 8602, isUsed: true }, { id: 8605 }) },
    async () => ({ tutor: await list('academy'), parent: await list('academy', seojun) }),
    { tutor: { ...done, list: [] }, parent: { list: [{ id: 8631 }] } },
  ],
  Use: [
    () => CouponbookApiService.Use(coupon(8621)),
    done,
    () => list('studyPlace'),
    { list: some({ id: 8621, isUsed: true }) },
  ],
  Issue: [
    () => CouponbookApiService.Issue(coupon(8603)),
    { code: text },
    async ({ code }) => {
      // Issuing the same coupon again must repeat the first code and not make a new one; `isSame`
      // carries that comparison into the expected object.
      const again = await CouponbookApiService.Issue(coupon(8603));
      return { ...(await list('life')), isSame: again.code === code };
    },
    { isSame: true, list: some({ id: 8603, code: text }) },
  ],
  canIssue: [
    () => CouponbookApiService.canIssue(coupon(8601)),
    done,
    async () => {
      // The same question as in the first call, which was answered yes; once the coupon is issued
      // the answer must be a refusal with a text to show.
      await CouponbookApiService.Issue(coupon(8601));
      return CouponbookApiService.canIssue(coupon(8601));
    },
    { isSuccess: false, alertMessage: text },
  ],
};
