/*
 * Checks the tags and facts that rowTexts makes of a request: which tags a wide row and a narrow
 * card show, when a request counts as done, and whose grade and gender are told.
 */
import type { LessonRequest } from '@/records/request';

import { cardTagsOf, isDone, namelessFacts, studentFacts, tagsOf } from './rowTexts';

/**
 * No flag is set, so by itself it makes a request done without giving it a mark.
 */
const offer = { id: 1 };

// Each case holds a request, its tags in a row and its tags on a card. 'not_needed' reads '생각없음'
// in a row, but a card turns every state except 'needed' into 'thinking'. With both `isConfirmed`
// and `isOffering` a row says '읽음', while the card drops `isConfirmed` and falls through to '제안함'.
test.each<[Partial<LessonRequest>, string[], string[]]>([
  [{ requirementState: 'needed' }, ['과외 급함'], ['과외 급함']],
  [{ requirementState: 'not_needed', offer }, ['생각없음'], ['과외 고민중']],
  [
    { requirementState: 'thinking', offer: { ...offer, haveChatWithMe: true, isOffering: true } },
    ['과외 고민중', '나와 상담중'],
    ['과외 고민중', '나와 상담중'],
  ],
  [
    { requirementState: 'needed', isConfirmed: true, offer: { ...offer, isOffering: true } },
    ['과외 급함', '읽음'],
    ['과외 급함', '제안함'],
  ],
  [
    {
      requirementState: 'needed',
      isConfirmed: true,
      isChat: true,
      offer: { ...offer, canResendOffer: true },
    },
    ['과외 급함', '다시제안가능'],
    ['과외 급함', '다시제안가능'],
  ],
  [{ requirementState: 'needed', isChat: true }, ['과외 급함', '상담중'], ['과외 급함', '상담중']],
])('the tags of %j in a row and on a card', (request, row, card) => {
  expect(tagsOf({ id: 1, ...request }).map(({ title }) => title)).toEqual(row);
  expect(cardTagsOf({ id: 1, ...request }).map(({ title }) => title)).toEqual(card);
});

test('a request is done with once it was opened, or has an offer of any kind', () => {
  expect(
    [{}, { alreadySeen: true }, { offer }].map((facts) => isDone({ id: 1, ...facts })),
  ).toEqual([false, true, true]);
});

// The father's 'M' must not pass for the student's gender: when the request tells none, that place
// stays undefined. The other undefined is the missing department.
test('the student is told apart from the parent who asks', () => {
  const user = { id: 1, userRole: 'parent', gender: 'M', grade: { name: '초6' } } as const;
  expect(studentFacts({ id: 1, gender: 'F', user })).toEqual(['초6', undefined, '여자', '아빠']);
  expect(studentFacts({ id: 1, user })).toEqual(['초6', undefined, undefined, '아빠']);
  expect(namelessFacts({ id: 1, user })).toEqual(['초6', undefined]);
});
