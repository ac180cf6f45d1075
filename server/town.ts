/*
 * Keeps the whole state of the local servers in memory, one table for each kind of record, and
 * offers the lookups and changes that several of them need. Records point to each other by id
 * rather than by reference: a review leads to its offer, and an offer to its tutor and its
 * request. Relations such as blocks and bookmarks are all Marks, handled by setMark and hasMark on
 * whichever table is passed in. Ids for new records come from one counter, and messages to the
 * outside leave through tell and sendSms.
 */
import { randomInt } from 'node:crypto';
import type { UniversityInfo } from '@/records/tutor';
import type { Picture } from '@/records/user';
import { sameId, type Id } from '@/utils/ids';
import { Refusal } from './call';
import { Pictures } from './pictures';
import type { Account, Certification } from './records/account';
import type {
  JobAcademy,
  JobApply,
  JobLetter,
  StoredAdBanner,
  StoredJob,
  StoredPartner,
} from './records/academy';
import type {
  CouponUse,
  StoredBenefit,
  StoredBookCoupon,
  StoredEvent,
  StoredNameCard,
  StoredNews,
} from './records/benefit';
import type { StoredMessage, StoredRoom } from './records/chat';
import type {
  CashEntry,
  FileMark,
  FileReview,
  StoredCashCharge,
  StoredCoupon,
  StudyFile,
} from './records/content';
import type { StoredNotice } from './records/notice';
import type { SavedProposal, StoredOffer } from './records/offer';
import type { StoredPassCase } from './records/passCase';
import type { PlaceReview, StoredPlace } from './records/place';
import type { StoredPost } from './records/post';
import type { StoredRequest } from './records/request';
import type {
  SettlementAccount,
  StoredClass,
  StoredPayment,
  StoredPlan,
  StoredSession,
} from './records/safePayment';
import type { StoredReview } from './records/review';
import type { StoredTutor } from './records/tutor';
import { Table } from './table';

/** Something that one member has set towards another: a block, a bookmark. */
export interface Mark {
  /**
   * Joined from the two ids below by setMark, so a pair can have at most one mark in a table.
   */
  id: string;
  userId: string;
  targetId: string;
  createdAt: string;
}

/**
 * The three named fields are set by log; the others depend on the kind and have to be checked
 * before use.
 */
export type LogEntry = { id: number; kind: string; at: string } & Record<string, unknown>;

/** What the live hub passes on to those who listen. */
export type TownEvent =
  | { kind: 'message'; roomId: string; message: StoredMessage; from?: string }
  | { kind: 'read'; roomId: string; userId: string }
  | { kind: 'added'; room: StoredRoom; userId: string }
  | { kind: 'removed'; roomId: string; userId: string; reason?: string };

/** Everything the servers know: the people, and what stands between them. */
export class Town {
  readonly members = new Table<Account>();
  /**
   * A tutor's record has the same id as the account in members, which is how the session user
   * finds it.
   */
  readonly tutors = new Table<StoredTutor>();
  readonly requests = new Table<StoredRequest>();
  readonly offers = new Table<StoredOffer>();
  readonly proposals = new Table<SavedProposal>();
  readonly rooms = new Table<StoredRoom>();
  readonly classes = new Table<StoredClass>();
  readonly plans = new Table<StoredPlan>();
  readonly sessions = new Table<StoredSession>();
  readonly payments = new Table<StoredPayment>();
  readonly settlementAccounts = new Table<SettlementAccount>();
  readonly reviews = new Table<StoredReview>();
  readonly notices = new Table<StoredNotice>();
  readonly blocks = new Table<Mark>();
  readonly bookmarks = new Table<Mark>();
  readonly files = new Table<StudyFile>();
  readonly fileMarks = new Table<FileMark>();
  readonly fileReviews = new Table<FileReview>();
  readonly cash = new Table<CashEntry>();
  readonly cashCharges = new Table<StoredCashCharge>();
  readonly coupons = new Table<StoredCoupon>();
  readonly academies = new Table<StoredPartner>();
  readonly jobAcademies = new Table<JobAcademy>();
  readonly jobOffers = new Table<StoredJob>();
  readonly jobBookmarks = new Table<Mark>();
  readonly jobApplies = new Table<JobApply>();
  readonly jobLetters = new Table<JobLetter>();
  readonly adBanners = new Table<StoredAdBanner>();
  readonly benefits = new Table<StoredBenefit>();
  readonly benefitNews = new Table<StoredNews>();
  readonly events = new Table<StoredEvent>();
  readonly eventEntries = new Table<Mark>();
  readonly eventWishes = new Table<Mark>();
  readonly nameCards = new Table<StoredNameCard>();
  readonly bookCoupons = new Table<StoredBookCoupon>();
  readonly couponUses = new Table<CouponUse>();
  readonly places = new Table<StoredPlace>();
  readonly placeReviews = new Table<PlaceReview>();
  readonly posts = new Table<StoredPost>();
  readonly scraps = new Table<Mark>();
  /** Who hears of new replies to a post, or of new posts in a salon. */
  readonly postAlarms = new Table<Mark>();
  readonly salonAlarms = new Table<Mark>();
  readonly passCases = new Table<StoredPassCase>();
  readonly departmentBookmarks = new Table<Mark>();
  /** Universities that members typed in, each entry as far as it was named by then. */
  readonly addedUniversities = new Table<{ id: number; names: string; univInfo: UniversityInfo }>();
  /** What members sent for people to read: reports, consents, answers, opinions. */
  readonly logs = new Table<LogEntry>();
  /**
   * By phone number, so a new code replaces the one sent before to the same number.
   */
  readonly certifications = new Map<string, Certification>();
  readonly pictures = new Pictures();

  /** How long a deposit takes to arrive, in milliseconds. */
  depositDelay = 10_000;

  /**
   * Does nothing until someone assigns a listener, so it can be called without checking whether
   * anybody listens.
   */
  tell: (event: TownEvent) => void = () => {};

  /** Ids below belong to the scenarios. */
  private lastId = 10_000;

  constructor(private readonly sendSms: (phoneNumber: string, code: string) => void) {}

  /**
   * Counts up before it returns, so the first id is 10001. All tables draw from the same counter,
   * so no two records get the same number from it.
   */
  nextId(): number {
    return ++this.lastId;
  }

  /** An open account. */
  member(id: Id | undefined): Account {
    // A missing id, an unknown one and a deleted account all end in the same refusal, so callers
    // can use the result without a check.
    const member = this.members.get(id);
    if (!member || member.deletedAt) throw new Refusal('회원 정보를 찾을 수 없어요.');
    return member;
  }

  /**
   * One number can belong to several accounts, and deleted ones are included, unlike in member.
   */
  accountsOf(phoneNumber: string): Account[] {
    return this.members.filter((member) => member.phoneNumber === phoneNumber);
  }

  sendCode(phoneNumber: string) {
    // Draws from 0 to 9999 and pads to four digits, so 42 becomes "0042". It has to stay text, or
    // the leading zeros would be lost.
    const code = String(randomInt(10_000)).padStart(4, '0');
    // Stored before it is sent, so the code can already be looked up when sendSms runs.
    this.certifications.set(phoneNumber, { code, sentAt: Date.now() });
    this.sendSms(phoneNumber, code);
  }

  log(kind: string, entry: Record<string, unknown>) {
    // The entry is spread first, so a field named id, kind or at inside it cannot replace the real
    // one.
    this.logs.add({ ...entry, id: this.nextId(), kind, at: new Date().toISOString() });
  }

  /** Takes what comes again, because its answer got lost, for the same. */
  logOnce(kind: string, entry: Record<string, unknown>, details: Record<string, unknown> = {}) {
    // Only the kind and the fields of entry decide, compared with ===. An object or array in entry
    // matches only if it is the very same one, so such values belong in details.
    const isSame = (log: LogEntry) =>
      log.kind === kind && Object.entries(entry).every(([name, value]) => log[name] === value);
    // details are stored but not compared: a repeat that differs only there is dropped, and the
    // first entry stays as it was.
    if (!this.logs.find(isSame)) this.log(kind, { ...entry, ...details });
  }

  setMark(table: Table<Mark>, userId: Id, targetId: Id, on: boolean) {
    // The direction counts: "7-9" is what 7 set towards 9, and "9-7" is a separate mark.
    const id = `${userId}-${targetId}`;
    // Setting the same state twice changes nothing. Removing a missing mark has no effect, and an
    // existing one keeps its first createdAt.
    if (!on) table.remove(id);
    else if (!table.get(id)) {
      const createdAt = new Date().toISOString();
      table.add({ id, userId: String(userId), targetId: String(targetId), createdAt });
    }
  }

  hasMark(table: Table<Mark>, userId: Id | undefined, targetId: Id | undefined) {
    // Without a userId the key becomes "undefined-9", which matches no mark of a real member, so a
    // visitor who is not logged in gets false.
    return table.get(`${userId}-${targetId}`) !== undefined;
  }

  /** A new picture is stored under a URL of its own; one that was stored before stays. */
  keepPicture<T extends Picture>(picture: T): Omit<T, 'fileData'> & { fileUrl: string } {
    // The raw data is taken out here, so it never ends up in the stored record.
    const { fileData, ...rest } = picture;
    // Without fileData the picture must already have a fileUrl. The exclamation mark only quiets
    // the type check and does not supply one.
    return { ...rest, fileUrl: fileData ? this.pictures.keep(fileData).fileUrl : rest.fileUrl! };
  }

  /**
   * Most recently updated first, comparing updatedAt as text. filter has already made a new array,
   * so the sort leaves the table's own order alone.
   */
  requestsOf(userId: Id) {
    return this.requests
      .filter((request) => sameId(request.userId, userId))
      .sort((a, b) => b.updatedAt.localeCompare(a.updatedAt));
  }

  offersOf(requestId: Id) {
    return this.offers.filter((offer) => sameId(offer.requestId, requestId));
  }

  /** The consultations in which the member takes part, on either side. */
  offersWith(userId: Id) {
    // The member may be the tutor of an offer or the owner of its request. The set compares
    // strictly, unlike sameId, so requestId has to have the same type as the id of the request.
    const mine = new Set(this.requestsOf(userId).map(({ id }) => id));
    return this.offers.filter(
      ({ tutorId, requestId }) => sameId(tutorId, userId) || mine.has(requestId),
    );
  }

  /** What students and parents wrote about a tutor. */
  reviewsOfTutor(tutorId: Id) {
    // A review names only its offer, so the tutor is found through that. Both sides can review the
    // same offer, hence the second condition, which drops what the tutor wrote.
    return this.reviews.filter((review) => {
      const offer = this.offers.get(review.offerId);
      return sameId(offer?.tutorId, tutorId) && !sameId(review.userId, tutorId);
    });
  }

  notify(userId: Id, notice: Omit<StoredNotice, 'id' | 'userId' | 'isNew'>) {
    // Each notice starts as new and gets its own id. The parameter type leaves these fields out,
    // so callers do not pass them.
    this.notices.add({ ...notice, id: this.nextId(), userId: String(userId), isNew: true });
  }
}
