/*
 * Checks the pure functions behind the journal form, from the written journal and its validation
 * to the texts shown for it and the search for one whose answer was lost. Cases spread small
 * changes over shared samples, so a change to a sample reaches several tests. Days are fixed
 * strings, which keeps the results free of the clock.
 */
import type { SessionReport } from '@/records/escrow';
import type { Id } from '@/utils/ids';

import { contentText, homeworkText, OTHER_CONTENT, sessionContentTypes } from '../journalTexts';
import {
  checkJournal,
  emptyForm,
  findLostJournal,
  type JournalForm,
  ValidateWriteSessionReport,
  writtenJournal,
} from './journalForm';

/**
 * Takes the first two codes of the list, so these tests lean on its order. The texts expected
 * further down belong to the same two.
 */
const [exams, exercises] = sessionContentTypes.map(({ code }) => code);
const when = { lessonDate: '2027-01-01', number: 3 };
/**
 * Passes the check as it stands. The grade '0' is a non-empty string and so counts as an answer,
 * though the number 0 wouldn't.
 */
const filled: JournalForm = { ...emptyForm, contents: [exams], homeworkGrade: '0' };

const MISSING = '필수항목을 모두 선택해주세요.';
const NO_TEXT = '어떤 수업을 진행하셨는지 기타항목에 내용을 입력해주세요.';
const WRONG_DATE = '정확한 수업일을 입력해주세요.';

// The latest day is 2027-01-01 in each row: a lesson on that day passes, one on the next is
// refused, and so is an empty day. Words made of blanks and line breaks count as none.
test.each`
  what                        | fields                                               | lessonDate      | message
  ${'nothing chosen'}         | ${{ contents: [], homeworkGrade: undefined }}        | ${'2027-01-01'} | ${MISSING}
  ${'no content'}             | ${{ contents: [] }}                                  | ${'2027-01-01'} | ${MISSING}
  ${'no homework done'}       | ${{}}                                                | ${'2027-01-01'} | ${undefined}
  ${'other without words'}    | ${{ contents: [OTHER_CONTENT], etcContent: ' \n ' }} | ${'2027-01-01'} | ${NO_TEXT}
  ${'other with words'}       | ${{ contents: [OTHER_CONTENT], etcContent: '발표' }} | ${'2027-01-01'} | ${undefined}
  ${'a lesson that is ahead'} | ${{}}                                                | ${'2027-01-02'} | ${WRONG_DATE}
  ${'no day'}                 | ${{}}                                                | ${''}           | ${WRONG_DATE}
`('$what: $message', ({ fields, lessonDate, message }) => {
  // A field given as undefined still overwrites the one in filled, which is how the first row
  // loses its grade.
  const form = { ...filled, ...fields };
  const journal = writtenJournal(form, { ...when, lessonDate });
  expect(checkJournal(form, journal, '2027-01-01').systemMessage).toBe(message);
});

test('contents go out in the order of their list, and words for others go with them', () => {
  // The presses come in reverse here, while the journal is expected in list order.
  const form = { ...filled, contents: [exercises, exams], etcContent: '발표' };
  // toEqual overlooks keys that are undefined, so the images left out by an empty form needn't be
  // named.
  expect(writtenJournal(form, when)).toEqual({
    lessonDate: '2027-01-01',
    session: { seq: 3 },
    content: JSON.stringify([exams, exercises]),
    etcContent: '발표',
    homeworkGrade: '0',
  });
});

// An unknown code is skipped without losing its neighbours, and content that is absent, broken or
// no list reads as empty text.
test.each`
  content                                          | text
  ${JSON.stringify([exams, 'unknown', exercises])} | ${'내신대비, 문제풀이'}
  ${undefined}                                     | ${''}
  ${'[not json'}                                   | ${''}
  ${'{"a":1}'}                                     | ${''}
`('the content $content reads "$text"', ({ content, text }) => {
  // Keeps the test output quiet should a row that can't be read be logged.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  expect(contentText(content)).toBe(text);
});

test.each`
  grade        | text
  ${'0'}       | ${'학생이 숙제를 해오지 않았어요'}
  ${'nothing'} | ${'학생에게 내준 숙제가 없었어요'}
  ${'50'}      | ${'학생이 숙제를 50% 해왔어요'}
  ${'33'}      | ${'숙제 상태 정보가 없습니다'}
`('homework $grade reads "$text"', ({ grade, text }) => expect(homeworkText(grade)).toBe(text));

const journal = { session: { seq: 3 }, lessonDate: '2027-01-01', homeworkGrade: '50' };
const arrived = { ...journal, id: 9, sessionId: 30 };
const ofMakeUp = { ...arrived, session: { type: 'make_up_session' as const, seq: 3 } };

// Ids may be a number on one side and a string on the other: '1' matches the known 1, and '30'
// matches 30. Without a sessionId the lesson number decides and make-up journals are passed over;
// with one, the sessionId decides.
test.each<[string, SessionReport, Id | undefined, boolean]>([
  ['the same', arrived, undefined, true],
  ['one that was there before', { ...arrived, id: '1' }, undefined, false],
  ['one of another lesson', { ...arrived, session: { seq: 2 } }, undefined, false],
  ['one that another phone has written', { ...arrived, homeworkGrade: '0' }, undefined, false],
  ['one of a make-up lesson', ofMakeUp, undefined, false],
  ['the same of a make-up lesson', ofMakeUp, '30', true],
  ['one of another make-up lesson', ofMakeUp, 31, false],
])('%s is the journal whose answer was lost, or not', (_, found, sessionId, isIt) => {
  const lost = { journal, sessionId, known: [{ id: 1 }] };
  expect(findLostJournal([found], lost)).toBe(isIt ? found : undefined);
});

test('a journal tells of homework and content', () => {
  // The check asks only that both fields are non-empty, so neither the grade nor the codes need to
  // be known ones.
  expect(ValidateWriteSessionReport({ homeworkGrade: 'A', content: '[1]' }).isSuccess).toBe(true);
  expect(ValidateWriteSessionReport({ homeworkGrade: 'A' }).systemMessage).toBe(
    '필수항목을 모두 선택해주세요.',
  );
});
