/*
 * Runs the functions that word and classify a chat room through tables of cases. The shared offer
 * holds both a tutor and a request, so the expected line shows which side the role picked.
 */
import type { ChatMember } from '@/records/chat';
import type { LessonOffer } from '@/records/offer';

import {
  agreedLessonType,
  bodyOf,
  dealStatus,
  describeInMenu,
  describeMember,
  hasOpenProfile,
} from './chatRoom';

/**
 * The role is set on the member and on the user, because describeMember reads the first and
 * describeInMenu the second. A user passed in replaces the default whole, which is why the rows
 * repeat the id.
 */
const member = (userRole: ChatMember['userRole'], user: ChatMember['user'] = { id: 2 }) =>
  ({ userId: 2, userRole, user: { userRole, ...user } }) as ChatMember;
/**
 * One university, two wordings: the line below the name expects the short '한국대[서울]', the menu the
 * full '한국대학교 서울'.
 */
const univInfo = {
  name: '한국대학교',
  campus: { name: '서울', department: { name: '수학교육과' } },
};
/**
 * The gender here is the student's, so the request alone reads '중2 남자', whoever the other member
 * is.
 */
const offer = {
  id: 1,
  tutorId: 2,
  requestId: 3,
  tutor: { id: 2, univInfo, univGrade: { id: 23, name: '23학번' } },
  request: { id: 3, lessonGrade: { id: 7, name: '중2' }, gender: 'M' },
} as LessonOffer;

// The flag outranks the role: 'academy' with the flag false matches no role and gives undefined.
test.each<[string, ChatMember, boolean, string | undefined]>([
  ['an academy', member('academy'), true, 'academy'],
  ['the service', member('admin'), false, 'admin'],
  ['a tutor', member('tutor'), false, 'tutor'],
  ['a parent', member('parent'), false, 'request'],
  ['a stranger', member('academy'), false, undefined],
])('%s has a room of its own kind', (_, target, isAcademy, body) => {
  expect(bodyOf(target, isAcademy)).toBe(body);
});

// The first two rows carry a description or an offer as well, which proves that the notice about
// the member wins over both. For the mother, 'M' from the request gives 남자 and her own 'F' gives
// 엄마. A tutor without a university falls through to the request and gets no parent word.
test.each<[string, ChatMember, LessonOffer | undefined, boolean, string | undefined]>([
  [
    'a withdrawn academy',
    { ...member('academy', { id: 2, deletedAt: '2026' }), description: '서울' },
    undefined,
    true,
    '탈퇴한 회원입니다.',
  ],
  [
    'a blocked tutor',
    member('tutor', { id: 2, isBlock: true }),
    offer,
    false,
    '차단한 회원입니다.',
  ],
  [
    'an academy',
    { ...member('academy'), description: '서울 강남구' },
    undefined,
    true,
    '서울 강남구',
  ],
  ['the service', member('admin'), undefined, false, '벨모과외 공식 계정'],
  [
    'a tutor',
    member('tutor', { id: 2, gender: 'F' }),
    offer,
    false,
    '한국대[서울] 수학교육과 23학번, 여자',
  ],
  [
    'a tutor without a university, told by the request',
    member('tutor'),
    { ...offer, tutor: { id: 2 } },
    false,
    '중2 남자',
  ],
  ['a mother', member('parent', { id: 2, gender: 'F' }), offer, false, '중2 남자 엄마'],
  ['a student without an offer', member('tutee'), undefined, false, undefined],
])('the line below the name of %s', (_, target, lessonOffer, isAcademy, line) => {
  expect(describeMember(target, { lessonOffer }, isAcademy)).toBe(line);
});

// The last offer has neither requestId nor request, so there is nothing to describe.
test.each<[string, ChatMember, LessonOffer | undefined, string | undefined]>([
  ['a tutor', member('tutor'), offer, '한국대학교 서울 수학교육과'],
  ['a father', member('parent', { id: 2, gender: 'M' }), offer, '중2 남자 아빠'],
  ['a student whose request is unknown', member('tutee'), { id: 1 }, undefined],
])('the menu tells of %s', (_, target, lessonOffer, line) => {
  expect(describeInMenu(target, { lessonOffer })).toBe(line);
});

// Only with completedAt does lessonType count. In the second row 'normal' is passed over and the
// key of the demo class decides; in the third nothing is left to show.
test.each<[LessonOffer['matching'], string | undefined]>([
  [{ completedAt: '2026', lessonType: 'short_term' }, 'short_term'],
  [{ lessonType: 'normal', demoClassKey: 5 }, 'demo_class'],
  [{ lessonType: 'normal' }, undefined],
  [undefined, undefined],
])('of the deal %j the header shows %s', (matching, type) => {
  expect(agreedLessonType({ matching })).toBe(type);
});

test('only a tutor who is there and lets the member in has a profile to open', () => {
  expect(hasOpenProfile(member('tutor'))).toBe(true);
  expect(hasOpenProfile(member('parent'))).toBe(false);
  // This case and the next each set a single flag on a tutor, so either one alone must shut the
  // profile.
  expect(hasOpenProfile(member('tutor', { id: 2, isBlockedMe: true }))).toBe(false);
  expect(hasOpenProfile(member('tutor', { id: 2, deletedAt: '2026' }))).toBe(false);
});

// The order of checks shows in the rows: 'matching_not' wins over a class in progress, and one
// class still in discussion outweighs a finished one. With 'direct' the same class in progress
// gives no label.
test.each<[Partial<LessonOffer>, string | undefined]>([
  [
    { matchingState: 'matching_not', paymentMethod: 'escrow', classes: [{ state: 'in_progress' }] },
    'failed',
  ],
  [
    { paymentMethod: 'escrow', classes: [{ state: 'finished' }, { state: 'in_discussion' }] },
    'safePaymentOngoing',
  ],
  [{ paymentMethod: 'escrow', classes: [{ state: 'finished' }] }, 'safePaymentEnded'],
  [{ paymentMethod: 'escrow', classes: [{ state: 'wait_payment' }] }, undefined],
  [{ paymentMethod: 'direct', classes: [{ state: 'in_progress' }] }, undefined],
])('the deal of %j stands at %s', (lessonOffer, status) => {
  expect(dealStatus(lessonOffer)).toBe(status);
});
