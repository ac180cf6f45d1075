import type { JobOffer, PartnerAcademy } from '@/records/academy';
import type { AlarmSetting, WebProfile } from '@/records/alarm';
import type { ChatRoom } from '@/records/chat';
import type { CommunityItem, CommunityReply } from '@/records/community';
import type { EscrowClass, EscrowTransaction, SessionReport } from '@/records/escrow';
import type { CouponbookCoupon } from '@/records/couponbook';
import type { LearningContentFile } from '@/records/learningContent';
import type { LessonMatching } from '@/records/matching';
import type { Member } from '@/records/member';
import type { LessonOffer } from '@/records/offer';
import type { PassCaseDepartment } from '@/records/passCase';
import type { LessonRequest } from '@/records/request';
import type { LessonReview } from '@/records/review';
import type { SafePlaceDetail } from '@/records/safePlace';
import type { SavedTexts } from '@/records/savedText';
import type { LessonTutor } from '@/records/tutor';

import { recordHome, withOwn } from './recordHome';

/*
 * Every record that several screens show lives here once, by its id. Whoever changes one says so
 * once, and all that show it follow:
 *
 *   requests.change(id, { title });                              // the server has accepted it
 *   saveRecord(requests, id, { changes, send });                 // shows at once, and is sent
 *
 *   const request = useRecord(requests, id);                     // what is known of it
 *   useSyncQuery(key, load, { records: { item: requests } });    // an answer with a request in `item`
 *   recordsAtom<LessonRequest[]>('MyRequestsState', requests);   // a list that screens share
 *
 * A new kind of record is a line below: its name, the records of other kinds inside it (`parts`),
 * `thin` if lists tell less of it than a detail, and `listed` for what they alone tell.
 * `recordHome.ts` and then `shapes.ts` tell how it works; the types of the records are in
 * `src/records`.
 */

export const members = recordHome<Member>('members', { thin: [] });
/** The two sides of an offer, where only they are told of it. */
const parties = { request: { user: members }, tutor: { user: members } };
export const reviews = recordHome<LessonReview>('reviews', {
  parts: { offer: parties, reply: { user: members } },
});
export const requests = recordHome<LessonRequest>('requests', {
  parts: { user: members, reviews },
  thin: [],
  listed: ['alreadySeen', 'isChat', 'isConfirmed'],
});
export const tutors = recordHome<LessonTutor>('tutors', {
  parts: { user: members },
  thin: ['classInfo'],
});
export const reports = recordHome<SessionReport>('reports', { thin: [] });
const session = { report: reports };
export const classes = recordHome<EscrowClass>('classes', {
  parts: { offer: parties, plan: { sessions: session } },
});
/** The class in a request for money tells what is asked for: it doesn't follow the class itself. */
export const transactions = recordHome<EscrowTransaction>('transactions', {
  parts: { offer: parties, session },
});
export const offers = recordHome<LessonOffer>('offers', {
  parts: {
    request: requests,
    tutor: tutors,
    // Within an offer neither repeats the offer.
    classes: withOwn(classes, 'offer'),
    transactions: withOwn(transactions, 'offer'),
  },
});
export const matchings = recordHome<LessonMatching>('matchings', {
  parts: { offer: offers, request: requests, class_: classes },
  idOf: ({ key }) => key,
});
export const rooms = recordHome<ChatRoom>('rooms', {
  parts: { lessonOffer: offers, members: { user: members } },
  idOf: ({ id, moduleType }) => (moduleType && id !== undefined ? `${moduleType} ${id}` : id),
});
export const replies = recordHome<CommunityReply>('replies', {
  parts: { user: members },
  idOf: ({ replyId }) => replyId,
});
export const posts = recordHome<CommunityItem>('posts', {
  parts: { user: members, replies },
  // Only a post's own page brings its replies.
  thin: [],
  idOf: ({ communityId }) => communityId,
});
export const files = recordHome<LearningContentFile>('files', {
  parts: { reviews: { user: members } },
});
export const jobOffers = recordHome<JobOffer>('jobOffers', {
  thin: [],
  idOf: ({ job_offer_id }) => job_offer_id,
});
export const academies = recordHome<PartnerAcademy>('academies');
export const places = recordHome<SafePlaceDetail>('places', {
  parts: { reviews: { user: members }, myReview: { user: members } },
});
/** Discounts of partners for members. */
export const coupons = recordHome<CouponbookCoupon>('coupons');
/** University departments, with some of their admission cases. */
export const departments = recordHome<PassCaseDepartment>('departments', {
  idOf: ({ univInfo }) => univInfo?.campus?.department?.id,
});
/** What tutors have sent to students and parents, and to academies, by the id of the tutor. */
export const offerTexts = recordHome<SavedTexts>('offerTexts');
export const applicationTexts = recordHome<SavedTexts>('applicationTexts');
/** What the member has turned on or off. */
export const alarms = recordHome<AlarmSetting>('alarms', { idOf: ({ alarmType }) => alarmType });
export const webProfiles = recordHome<WebProfile>('webProfiles');

export { changesOf, type RecordHome, withOwn } from './recordHome';
export { type Save, saveRecord } from './saving';
export { isHome, learnRecords, type Shape } from './shapes';
export { type RecordsAtom, recordsAtom, useDetail, useRecord, useShownRecords } from './views';
