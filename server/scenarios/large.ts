/*
 * Starts from the default town and multiplies it: thousands of tutors, owners and requests are
 * copied from the few that are there, then files, coupons, jobs, talks and messages are piled on
 * top. One seeded generator is handed through the steps, so the outcome depends on the order in
 * which they draw from it. Members have to exist before makeFamous and the boards run, since those
 * find them by ids counted up from 100,000, 200,000 and 300,000.
 */
import type { StoredMessage, StoredRoom } from '../records/chat';
import type { Town } from '../town';
import { stackCoupons } from './benefits';
import * as known from './default';
import { addMember, daysAgo, talk } from './build';
import { stackLibrary } from './library';
import { scatterPlaces } from './places';
import { fillBoards, fillPassCases } from './community/crowd';

/**
 * The same people can sign in, because fill begins with the default town that holds them.
 */
export const { people } = known;

const MEMBERS = 5000;
const MESSAGES = 10_000;
const FEW_MESSAGES = 20;
const TALKS = 1000;
const FILES = 3000;
const JOBS = 2000;
const COUPONS = 2000;
const MINUTE = 60_000;

/** The same numbers in every run, so that two measurements compare. */
function dice(seed: number) {
  // Returns whole numbers from 0 to sides - 1. Math.imul keeps the product within 32 bits and `>>>
  // 0` makes the sum unsigned; with a negative seed the result could be negative and miss the
  // list.
  return (sides: number) => {
    seed = (Math.imul(seed, 1_664_525) + 1_013_904_223) >>> 0;
    return Math.floor((seed / 2 ** 32) * sides);
  };
}

const lines = [
  '네, 그럼 그날 뵐게요!',
  '숙제는 42쪽까지 풀어오면 돼요.',
  '오늘 수업 정말 재미있었대요 ㅎㅎ',
  '혹시 다음 주는 한 시간 늦게 시작해도 될까요? 학교 행사가 늦게 끝난다고 해서요. 괜찮으시면 저녁 8시에 시작하고 싶어요.',
  '좋아요 👍',
];

/** The default town in a big city: thousands who talk on its boards, and one long conversation. */
export function fill(town: Town) {
  known.fill(town);
  // Each call moves the seed on, so a draw added in the middle changes what comes after it.
  const roll = dice(20_240_501);
  const pick = <T>(list: T[]) => list[roll(list.length)];
  // Tutors whose classInfo has no subjects are left out as patterns for the copies.
  const tutors = town.tutors.filter(({ classInfo }) => Boolean(classInfo.subjects));
  const requests = town.requests.all();

  for (let i = 1; i <= MEMBERS; i++) {
    const gender = pick(['M', 'F'] as const);
    // Kinds are a million apart, so tutors and owners cannot share a number: for i = 1 they get
    // 01001000001 and 01002000001.
    const phoneNumber = (kind: number) => `010${String(kind * 1_000_000 + i).padStart(8, '0')}`;
    const tutorId = String(100_000 + i);
    addMember(town, 'tutor', {
      id: tutorId,
      nickname: `선생님${i}`,
      phoneNumber: phoneNumber(1),
      gender,
      authentications: [
        { type: 'auth_self', state: 'accept' },
        { type: 'auth_academic', state: 'accept' },
      ],
      matchingCount: roll(30),
    });
    const { classInfo, ...copiedTutor } = pick(tutors);
    town.tutors.add({
      ...copiedTutor,
      id: tutorId,
      ranking: i + 10,
      listAuthDoc: [],
      // What a tutor changes must not be shared with the others.
      classInfo: { ...classInfo },
      matchingCareers: [],
      etcCareers: [],
    });

    const ownerId = String(200_000 + i);
    addMember(town, pick(['tutee', 'parent'] as const), {
      id: ownerId,
      nickname: `회원${i}`,
      phoneNumber: phoneNumber(2),
      gender,
    });
    // Fifty requests a day, the newest about a week old and the last one 107 days.
    const at = daysAgo(7 + i / 50);
    // seenBy gets a list of its own, which otherwise would be shared by each copy of one request.
    const copied = { ...pick(requests), id: String(300_000 + i), userId: ownerId, seenBy: [] };
    town.requests.add({
      ...copied,
      requirementState: pick(['needed', 'thinking']),
      budgetPrice: pick([30, 40, 50, 60, 999]),
      createdAt: at,
      updatedAt: at,
    });
  }
  stackLibrary(town, FILES);
  stackCoupons(town, COUPONS);
  const [long, short] = town.rooms.all();
  lengthen(long, MESSAGES, roll);
  lengthen(short, FEW_MESSAGES, roll);
  // Reads requests 300001 to 301000, so TALKS must not be larger than MEMBERS.
  makeFamous(town, TALKS);
  const jobs = town.jobOffers.all();
  for (let i = 1; i <= JOBS; i++) {
    const job = pick(jobs);
    const copied = { ...job, id: 400_000 + i, title: `${job.title} ${i}` };
    // Copies lose their VIP and advertising marks, which stay with the original offers.
    town.jobOffers.add({ ...copied, is_vip: undefined, isAdvertised: false });
  }

  const numbers = Array.from({ length: MEMBERS }, (_, i) => i + 1);
  const tutorIds = numbers.map((i) => String(100_000 + i));
  const crowd = { tutorIds, otherIds: numbers.map((i) => String(200_000 + i)), roll };
  fillBoards(town, crowd);
  fillPassCases(town, crowd);
  scatterPlaces(town, roll);
}

/** So many write to the first of the tutors. */
function makeFamous(town: Town, talks: number) {
  const tutor = town.members.get('100001')!;
  for (let i = 1; i <= talks; i++) {
    const request = town.requests.get(String(300_000 + i))!;
    const startedBy = town.member(request.userId);
    // `i % 5` relies on `lines` having five entries.
    talk(town, { tutor, request, startedBy, since: i, lines: [[tutor, lines[i % 5], i]] });
  }
}

/** Fills a room up, before the messages that are already there. */
function lengthen(room: StoredRoom, count: number, roll: (sides: number) => number) {
  // Needs a room with at least one message, since the new ones are dated back from the first.
  const first = Date.parse(room.messages[0].sentAt);
  const missing = count - room.messages.length;
  // Messages are seven minutes apart: the last lies 7 minutes before the old first one, and the
  // first lies `missing` times 7. If the room already has enough, the negative length gives an
  // empty list and nothing is added.
  const earlier = Array.from({ length: missing }, (_, i): StoredMessage => {
    const { userId } = room.seats[roll(2)];
    const sentAt = new Date(first - (missing - i) * 7 * MINUTE).toISOString();
    return { id: i + 1, roomId: room.id, userId, message: lines[roll(lines.length)], sentAt };
  });
  room.messages.unshift(...earlier);
}
