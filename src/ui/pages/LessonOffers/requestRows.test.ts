/*
 * Checks how a single request becomes a row: its name, subjects, marks and whether it can be
 * chosen. A table supplies the request, the options and the fields expected of the row, where
 * `undefined` means that the request must be left out.
 */
import type { LessonOffer } from '@/records/offer';
import type { LessonRequest } from '@/records/request';

import { requestRows } from './requestRows';

/**
 * The usual options of the table: a request with an offer is disabled and gets the mark '상담중'.
 */
const asked = { isForOffer: true, showsConsulting: true };
const review = { id: 1 };
const request = (fields: Partial<LessonRequest> = {}): LessonRequest => ({ id: '1', ...fields });
/**
 * With `{}` the field `isEscrowAgreed` stays undefined. That isn't `false`, so the request is
 * kept; an explicit `false` removes it.
 */
const withOffer = (offer: Partial<LessonOffer>) => request({ offer: { id: 7, ...offer } });
/**
 * Four names against a limit of three give '국어, 영어, 수학 외 1개'; `slice(2, 3)` picks 수학 alone.
 */
const subjects = ['국어', '영어', '수학', '과학'].map((name, id) => ({ id: String(id), name }));

test.each<[string, LessonRequest, object, object | undefined]>([
  ['a bare one', request(), asked, { name: '과외 모집공고', subjects: '', marks: [] }],
  [
    'many subjects',
    request({ title: '구해요', subjects }),
    asked,
    { name: '구해요', subjects: '국어, 영어, 수학 외 1개' },
  ],
  ['a running talk', withOffer({}), asked, { disabled: true, marks: ['상담중'] }],
  [
    'a running talk to look back at',
    withOffer({}),
    { isForOffer: false, showsConsulting: false },
    { disabled: false, marks: [] },
  ],
  ['a refused safe payment', withOffer({ isEscrowAgreed: false }), asked, undefined],
  [
    'a class under safe payment',
    withOffer({
      matching: { class_: { id: 1, title: '서준이 수학' }, subjects: subjects.slice(2, 3), review },
    }),
    asked,
    { name: '서준이 수학', subjects: '수학', marks: ['상담중', '후기 작성완료'] },
  ],
  [
    'all marks',
    request({ paymentMethod: 'escrow', lessonGrade: { id: 7, name: '중2' }, gender: 'F' }),
    { ...asked, hasEscrowRequest: true },
    { marks: ['벨모과외로 안심결제', '중2', '여'] },
  ],
])('the row of %s', (_, given, options, row) => {
  // `toMatchObject` compares just the fields that a case lists, so a case may leave out those it
  // isn't about.
  const rows = requestRows([given], options as typeof asked);
  expect(rows).toMatchObject(row ? [row] : []);
  expect(rows).toHaveLength(row ? 1 : 0);
});
