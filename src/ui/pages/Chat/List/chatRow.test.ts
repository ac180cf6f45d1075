/*
 * Pins down what a chat row says: which message is previewed to whom, how markup becomes one line,
 * and which labels each side sees for an offer. One room with a tutor and a parent serves the row
 * tests, and a table of offers runs through both label functions.
 */
import type { ChatRoom } from '@/records/chat';
import type { LessonOffer } from '@/records/offer';

import { chatRowOf, previewOf, requestRowLabels, tutorRowLabels } from './chatRow';

/**
 * The newest message is hidden from tutors and has no `sentAt`, so the two members must get
 * different previews.
 */
const room: ChatRoom = {
  id: 1,
  createdAt: '2026-01-01T00:00:00Z',
  members: [
    { userId: 'Ab7', userRole: 'tutor', lastReadMessageId: 1 },
    { userId: '2', userRole: 'parent', user: { id: '2' } },
  ],
  messages: [
    { id: 1, userId: '2', message: '첫 말', sentAt: '2026-01-02T00:00:00Z' },
    { id: 2, userId: 'Ab7', message: '둘째 말', sentAt: '2026-01-03T00:00:00Z' },
    {
      id: 3,
      userId: '2',
      message: '학부모만 보는 말',
      data: { ver: 1, body: { invisibleUserRole: ['tutor'] } },
    },
  ],
};

test('what is hidden from the viewer is no preview', () => {
  // The id differs in case from the member's 'Ab7'. If case counted, the tutor would not be
  // recognised, would become the target and would see the hidden message.
  const row = chatRowOf(room, { id: 'aB7', userRole: 'tutor' }, room.messages);
  expect(row.target?.userId).toBe('2');
  expect(row).toMatchObject({ preview: '둘째 말', time: '2026-01-03T00:00:00Z' });
});

// A header goes together with its content, while links and buttons keep their text. The last case
// has angle brackets that form no such tag and must stay as they are.
test.each([
  [
    '안녕하세요!<br/>여기를 <a href="https://a.kr">눌러</a> 주세요.',
    '안녕하세요! 여기를 눌러 주세요.',
  ],
  [
    "<header>지원서</header>지원합니다.<button link='job_offer_id=8'>공고 보기</button>",
    '지원합니다. 공고 보기',
  ],
  ['a<b, b>c <3', 'a<b, b>c <3'],
])('%s is previewed in one line', (message, preview) => {
  expect(previewOf({ id: 1, message })).toBe(preview);
});

test('a tutor is asked how it goes, a parent is not', () => {
  // The flag is the same for both viewers, so only the role can make the difference.
  const asking = { ...room, lessonOffer: { id: 5, showProgressPopup: true } };
  const seenBy = (id: string, userRole: 'tutor' | 'parent') =>
    chatRowOf(asking, { id, userRole }, asking.messages);
  expect(seenBy('ab7', 'tutor').preview).toBe('과외 진행상황을 알려주세요!');
  expect(seenBy('2', 'parent').preview).toBe('학부모만 보는 말');
  // Undefined messages fall back to an empty list, which gives the fixed text and a quiet row.
  expect(chatRowOf({ id: 1, members: [] }, undefined)).toMatchObject({
    preview: '메시지가 없습니다.',
    isQuiet: true,
    target: undefined,
  });
});

/**
 * This tutor earns both recommendation labels, so a row without them shows that the rules held
 * them back.
 */
const tutor = { id: 1, isPopular: true, listAuthDoc: [{ docType: 'BUSINESS_LICENSE' }] };
const lesson = { id: 1, lessonType: 'normal' as const, state: 'in_progress' as const };

// Each row has the additions to the offer, then the labels for parents, then those for tutors. Two
// normal classes and a demo class, all in progress, give '정규 외 2'.
test.each<[Partial<LessonOffer>, string[], string[]]>([
  [{}, ['현금영수증', '특별추천'], []],
  [{ matching: { completedAt: '2026', lessonType: 'short_term' } }, ['단기'], ['단기']],
  [{ matching: { completedAt: '2026' } }, ['정규', '현금영수증', '특별추천'], ['정규']],
  [{ matching: { demoClassKey: 1 } }, ['시범', '현금영수증', '특별추천'], ['시범']],
  [{ matchingState: 'matching_not' }, ['미성사', '현금영수증', '특별추천'], ['미성사']],
  [
    { paymentMethod: 'escrow', classes: [{ id: 1, state: 'wait_payment' }] },
    ['현금영수증', '특별추천'],
    [],
  ],
  [
    { paymentMethod: 'escrow', classes: [lesson, lesson, { ...lesson, lessonType: 'demo_class' }] },
    ['안심결제', '정규 외 2'],
    ['안심결제', '정규 외 2'],
  ],
  [
    {
      paymentMethod: 'escrow',
      matchingState: 'matching_not',
      classes: [{ ...lesson, state: 'finished' }],
    },
    ['안심결제 종료', '미성사'],
    ['안심결제 종료', '미성사'],
  ],
])('the labels of %j', (more, seenByParent, seenByTutor) => {
  const offer = { id: 1, tutor, ...more };
  expect(tutorRowLabels(offer, false)).toEqual(seenByParent);
  expect(requestRowLabels(offer)).toEqual(seenByTutor);
});
