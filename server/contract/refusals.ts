/*
 * Lists calls that the servers must turn down, each with a title, the call and a piece of the
 * message. The runner wants isSuccess false and that piece inside systemMessage, so the rest of
 * the wording is free to change. Many have a counterpart that succeeds elsewhere: gorae may change
 * request 2011 while jiwoo may not, and academy 1 takes a visit while academy 6 does not. Calls
 * are functions because they run after the reset, when stage.deal is set.
 */
import { AcademyApiService } from '@/services/AcademyApiService';
import { AcademyApplyApiService } from '@/services/AcademyApplyApiService';
import { ChatApiService } from '@/services/ChatApiService';
import { CommnunityGalleryApiService } from '@/services/CommnunityGalleryApiService';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import { LearningContentReviewApiService } from '@/services/LearningContentReviewApiService';
import { LessonApiService } from '@/services/LessonApiService';
import { LessonOfferApiService } from '@/services/LessonOfferApiService';
import { LessonRequestApiService } from '@/services/LessonRequestApiService';
import { LessonTutorApiService } from '@/services/LessonTutorApiService';
import { PartnershipService } from '@/services/PartnershipService';
import { StartApiService } from '@/services/StartApiService';
import { UserApiService } from '@/services/UserApiService';
import { writeCase } from './passCase';
import { doyun, gorae, haeun, jiwoo, minji, stage } from './rows';

/**
 * Finds the id of the first post in the tutor gallery at the time of the call, so no row has to
 * fix it. Two rows lean on that post: it must not be minji's, or her change would be allowed, and
 * it must have comments, or 107 could delete it. An empty gallery would throw on the index.
 */
const latest = async () => {
  // Without as const the type would widen to string, and the call may want the literal.
  const query = { type: 'tutor' as const, userId: minji, page: 1 };
  return (await CommnunityGalleryApiService.GetGalleryList(query)).list![0].communityId!;
};

/** What the servers say no to, and a word of what the member reads. */
export const refusals: [name: string, call: () => Promise<object>, message: string][] = [
  ['a member nobody knows', () => StartApiService.Init('nobody'), '회원'],
  [
    'a taken nickname',
    () => UserApiService.ModifyUser({ userId: gorae, nickname: '민지쌤' }),
    '닉네임',
  ],
  [
    'a block of oneself',
    () => UserApiService.DoBlock({ userId: gorae, targetUserId: gorae, state: true }),
    '차단',
  ],
  [
    'an offer of an unverified tutor',
    () => LessonOfferApiService.SendOffer({ userId: haeun, requestId: '2011', subjectIds: [] }),
    '완전인증',
  ],
  [
    'an offer on a closed request',
    () => LessonOfferApiService.SendOffer({ userId: doyun, requestId: '2012', subjectIds: [] }),
    '마감',
  ],
  ['a lift of a closed request', () => LessonRequestApiService.Lift('2012', gorae), '마감'],
  [
    'a change of a foreign request',
    () => LessonRequestApiService.StateChange('finish', '2011', jiwoo),
    '공고',
  ],
  [
    'a change of a foreign introduction',
    () => LessonTutorApiService.ModifyTutor(minji, doyun, {}),
    '소개서',
  ],
  [
    'a bookmark of nobody',
    () => LessonApiService.AddBookmark({ userId: gorae, targetTutorId: 'x' }),
    '소개서',
  ],
  [
    'a room of others',
    () => ChatApiService.GetDetail({ userId: gorae, roomId: stage.deal.chatRoomId }),
    '채팅방',
  ],
  [
    'an academy room of others',
    () => AcademyApiService.Exit({ userId: doyun, roomId: 8201 }),
    '채팅방',
  ],
  [
    'an application to a closed job',
    () => AcademyApplyApiService.Apply({ userId: minji, jobOfferId: 8108, introduce: '' }),
    '마감',
  ],
  [
    'a second application',
    () => AcademyApplyApiService.Apply({ userId: doyun, jobOfferId: 8102, introduce: '' }),
    '이미 지원',
  ],
  [
    'a job that was never offered',
    () => AcademyApplyApiService.Accept({ userId: minji, jobOfferId: 8103 }),
    '제안',
  ],
  [
    'a visit to an academy that works with the service no longer',
    () => LessonApiService.sendReservationConsultingRequest(gorae, 6),
    '제휴가 끝난',
  ],
  [
    'a purchase beyond the cash',
    () => LearningContentApiService.Purchase({ userId: gorae, fileIds: [1, 2] }),
    '캐시가 부족',
  ],
  [
    'a coupon that another phone has just bought',
    async () => {
      // Both purchases are sent before either answer is in, which is what sets two phones against
      // each other. Awaiting them one by one would test a plain second purchase instead. The
      // numbers 1 and 2 only make two calls.
      const both = [1, 2].map(() =>
        PartnershipService.buyCoupon({ userId: minji, couponType: 'k5' }),
      );
      // Waits for both, because either of them may be the one that loses.
      const answers = await Promise.all(both);
      // Picks the refused answer whichever it is. Had both succeeded, the empty object would lack
      // isSuccess and systemMessage, and the test would fail as it should.
      return answers.find(({ isSuccess }) => !isSuccess) ?? {};
    },
    '방금 구매한 쿠폰',
  ],
  [
    'a review of a file that is not one’s own',
    () =>
      LearningContentReviewApiService.Save({ userId: gorae, fileId: 2, ment: '좋아요', score: 10 }),
    '구매한 자료',
  ],
  [
    'a change of a foreign post',
    async () =>
      CommnunityGalleryApiService.ModifyGalleryWrite({
        user: { id: minji },
        communityId: await latest(),
        ment: '',
      }),
    '내가 쓴 글',
  ],
  [
    'the end of a post that others have answered',
    async () => CommnunityGalleryApiService.DeleteGallery(await latest(), '107'),
    '댓글',
  ],
  [
    'a reply to a post that is gone',
    () => CommnunityGalleryApiService.SendGalleryReply({ user: { id: minji }, communityId: 1 }),
    '없는 게시물',
  ],
  ['an eleventh admission case', () => writeCase('107'), '최대 10개'],
  ['an admission case of a student', () => writeCase(gorae), '선생님만'],
];
