/*
 * Follows a registration from opening through saving to the server's answer, using plain records
 * and no server. The records build on each other: a paid trial with key 1, the lessons after it
 * with key 2, and those lessons once paid. Much turns on what the form holds as stored, since a
 * change is recognised by comparing with it, and on the account, which is valid for one fee.
 */
import type { LessonMatching } from '@/records/matching';

import {
  accountOf,
  continueTrial,
  dropOutdatedAccount,
  openRegistration,
  overStored,
  type RegistrationForm,
  storedForm,
  subjectsToChoose,
  withStoredAccount,
  writtenMatching,
} from './registration';

const math = { id: '1', name: '수학' };
const physics = { id: '2', name: '물리' };
const offer = { id: 7, subjects: [math] };
const completedAt = '2027-01-05';
const account = { vbankName: '국민은행', vbankAccountNumber: '9012' };

/**
 * Carries on purpose what must not reach the lessons after it: a fee, an image, an account and
 * completedAt.
 */
const trial: LessonMatching = {
  key: 1,
  firstLessonDate: '2027-01-05',
  lessonType: 'demo_class',
  demoAgree: true,
  subjects: [math],
  lessonFee: 50_000,
  images: [{ fileUrl: 'a' }],
  completedAt,
  ...account,
};
/** What the server opens for the lessons after the trial. */
const follower: LessonMatching = {
  key: 2,
  demoClassKey: 1,
  demoMatching: { key: 1, subjects: [physics], paidUsageFee: 7500 },
  firstLessonDate: '2027-02-01',
  lessonType: 'normal',
};
const paid: LessonMatching = { ...follower, completedAt };

const open = (
  params: Partial<Parameters<typeof openRegistration>[0]>,
  loaded?: LessonMatching,
): RegistrationForm & { step: number } => {
  const opened = openRegistration({ offer, ...params }, loaded);
  // Narrows the union to an open form, and makes a case fail by name if its deal is unexpectedly
  // complete.
  if ('completed' in opened) throw new Error('The deal is complete.');
  return { ...opened.form, step: opened.initialStep };
};

// The steps count from 0. A finished trial starts at 0 even when step 3 was asked for. In the last
// case the loaded record has a demoClassKey, so it wins over the trial the page knew; its date is
// told and its subjects are not, hence step 1.
test.each([
  ['nothing registered', {}, undefined, { step: 0, isChangeToNormal: false }],
  [
    'half a registration of what follows a trial',
    {},
    { ...follower, subjects: [math] },
    { step: 2, isChangeToNormal: true },
  ],
  ['a step that was asked for', { initialStep: 1 }, { ...follower, subjects: [math] }, { step: 1 }],
  // Whatever the caller says: the trial itself is paid, and must not be written over.
  ['a finished trial', { initialStep: 3 }, trial, { step: 0, isChangeToNormal: true }],
  [
    'a trial from its result page',
    { matching: continueTrial(trial), isChangeToNormal: true },
    trial,
    { step: 0, isChangeToNormal: true },
  ],
  [
    'a trial whose lessons the other side has registered meanwhile',
    { matching: trial, isChangeToNormal: true },
    follower,
    { step: 1, isChangeToNormal: true },
  ],
])('%s opens the registration at its step', (_name, params, loaded, expected) => {
  const form = open(params, loaded as LessonMatching | undefined);
  expect(form).toMatchObject(expected);
  expect(form.matching.completedAt).toBeUndefined();
});

test('a deal that is paid opens no step', () => {
  const opened = openRegistration({ offer, isChangeToNormal: true }, paid);
  expect(opened).toEqual({ completed: paid });
});

// The same record opens a form for the next lessons when isForTrial is not set.
test('a trial that was being registered is complete once it is paid', () => {
  expect(openRegistration({ offer, isForTrial: true }, trial)).toEqual({ completed: trial });
});

test('a trial hands neither its fee nor its account on to the lessons after it', () => {
  const form = open({ matching: trial, isChangeToNormal: true }, trial);
  const begun = { ...form, matching: { ...form.matching, firstLessonDate: '2027-02-01' } };
  // continueTrial sets facts such as vbankName to undefined and does not remove them. The way
  // through JSON drops such keys, so that their absence can be checked below.
  const sent = JSON.parse(JSON.stringify(writtenMatching(begun)));
  expect(sent).toMatchObject({ key: 1, firstLessonDate: '2027-02-01', lessonType: 'normal' });
  for (const fact of [
    'subjects',
    'subjectIds',
    'lessonFee',
    'images',
    'vbankName',
    'completedAt',
  ]) {
    expect(sent).not.toHaveProperty(fact);
  }

  // The answer brings key 2 and a demoClassKey, which ends the time under the trial's key. The
  // offer in it is taken out of the matching, and physics joins the choice by way of demoMatching.
  const stored = storedForm(begun, { ...follower, offer });
  expect(stored.matching).toEqual({ ...follower, shortAgree: undefined, demoAgree: undefined });
  expect(stored.subjects).toEqual([math, physics]);
  const next = { ...stored, matching: { ...stored.matching, subjects: [physics] } };
  // From here on the whole record is sent, with the ids of its subjects.
  expect(writtenMatching(next)).toMatchObject({
    key: 2,
    subjectIds: ['2'],
    isChangeToNormal: true,
  });
});

const held: LessonMatching = { ...follower, ...account, lessonFee: 300_000 };
// The account was issued for 300_000 and regular lessons. Another fee or type drops it, unless its
// number is new. A fee told by the parent counts where the tutor's is missing, so 400_000 against
// 400_000 is no change.
test.each<[string, LessonMatching, LessonMatching, boolean]>([
  ['nothing changed', held, {}, true],
  ['another date', held, { firstLessonDate: '2027-02-02' }, true],
  ['another fee', held, { lessonFee: 400_000 }, false],
  ['another type', held, { lessonType: 'short_term' }, false],
  ['a new account for another fee', held, { lessonFee: 1, vbankAccountNumber: '77' }, true],
  [
    'the fee that the parent told',
    { ...held, lessonFee: undefined, rewardLessonFee: 400_000 },
    { lessonFee: 400_000 },
    true,
  ],
])('with %s the account stays: %#', (_name, stored, changes, isKept) => {
  const form = { ...open({}, stored), stored };
  const sent = writtenMatching(
    dropOutdatedAccount({ ...form, matching: { ...form.matching, ...changes } }),
  );
  // A dropped account is undefined in the form and becomes null when written, which takes back
  // what the server holds.
  expect(sent.vbankAccountNumber !== null).toBe(isKept);
  expect(sent.vbankName !== null).toBe(isKept);
});

// The form opens with 9012 stored. Written as 9012 it is unchanged and gives way to the server's
// 3456; written as 7890 it has yet to be saved and stays.
test.each([
  ['one from another phone', '9012', '3456'],
  ['none over one that has yet to be saved', '7890', '7890'],
])('a registration takes %s for its account', (_, vbankAccountNumber, shown) => {
  const form = open({}, { ...follower, ...account });
  const written = { ...form, matching: { ...form.matching, vbankAccountNumber } };
  const { matching } = withStoredAccount(written, { ...follower, vbankAccountNumber: '3456' });
  expect(matching.vbankAccountNumber).toBe(shown);
});

test.each([
  ['leaves what another device has corrected', {}, 300_000, '3456'],
  [
    'goes with the fee for which an account was just issued',
    { vbankAccountNumber: '7890' },
    4,
    '7890',
  ],
])('a step %s', (_, changes, lessonFee, vbankAccountNumber) => {
  // Opened with a fee of 4 and account 9012; the server has moved on to 300_000 and 3456. With
  // only the date changed here, both of the server's values are kept. With 7890 issued here, the
  // form's own fee of 4 goes along with it.
  const form = open({}, { ...follower, ...account, lessonFee: 4 });
  const written = { ...form.matching, firstLessonDate: '2027-02-08', ...changes };
  const now = { ...follower, lessonFee: 300_000, vbankAccountNumber: '3456' };
  const sent = writtenMatching(
    dropOutdatedAccount(overStored({ ...form, matching: written }, now)),
  );
  expect(sent).toMatchObject({ firstLessonDate: '2027-02-08', lessonFee, vbankAccountNumber });
});

// The number 1 and the text '1' are the same id, so maths is not listed twice.
test('subjects that were added stand after those of the offer, once', () => {
  expect(
    subjectsToChoose(offer, { subjects: [physics, { id: 1 as never, name: '수학' }] }),
  ).toEqual([math, physics]);
});

// 23:59:59 in Korea is nine hours ahead of UTC, hence 14:59:59 on the same day. Anything short of
// the full fourteen digits gives no deadline.
test.each([
  [{ vactDate: '20240105', vactTime: '235959' }, '2024-01-05T14:59:59.000Z'],
  [{ vactDate: '2024' }, undefined],
  [{}, undefined],
])('the deadline %j is %s', (told, vbankExpireTime) => {
  expect(accountOf({ is_success: 1, ...told }).vbankExpireTime).toBe(vbankExpireTime);
});
