/*
 * Pins down two pure steps of the phone login: how the server's answer to a code is read, and how
 * typed or pasted numbers are cleaned and grouped. Both tables run without a screen or a server.
 */
import type { CertificationResult } from '@/records/account';

import { readCertification } from './certification';
import { digitsOf, groupPhoneNumber } from './phoneNumber';

/**
 * A fixed moment makes the seven-day limit exact: a withdrawal of seven days ago ends its rest at
 * this very millisecond and must still count.
 */
const now = Date.parse('2027-01-10T12:00:00Z');
const leftDaysAgo = (days: number) => [
  { id: '9', deletedAt: new Date(now - days * 86_400_000).toISOString() },
];
const message = '가입할 수 없어요.';
/**
 * Repeats the fallback text of certification.ts, which is not exported, so both must change
 * together.
 */
const failed = '로그인에 실패했습니다. 고객센터로 문의해주세요.';

test.each<[string, Partial<CertificationResult>, object]>([
  ['a new number signs up', { isSuccess: true }, { kind: 'signup' }],
  ['so does an empty list', { isSuccess: true, users: [] }, { kind: 'signup' }],
  [
    'one account logs in',
    { isSuccess: true, users: [{ id: '1' }] },
    { kind: 'login', account: { id: '1' } },
  ],
  ['two are a choice', { isSuccess: true, users: [{ id: '1' }, { id: '2' }] }, { kind: 'choice' }],
  [
    'a wrong code says so without a message',
    { type: 'incorrect', blackReason: '욕설' },
    { kind: 'incorrect', message: '인증번호를 확인해주세요.' },
  ],
  [
    'a wrong code of a withdrawn number is a wrong code',
    { type: 'incorrect', systemMessage: message, users: leftDaysAgo(1) },
    { kind: 'incorrect', message },
  ],
  ['a suspension has its reason', { type: 'black', blackReason: '욕설' }, { blackReason: '욕설' }],
  [
    'or none',
    { type: 'under14', systemMessage: message },
    { kind: 'suspended', blackReason: '사유 미확인(고객센터 문의)' },
  ],
  [
    'a withdrawal of seven days ago still counts',
    { systemMessage: message, users: leftDaysAgo(7) },
    { kind: 'withdrawn', title: message, deletedAt: new Date('2027-01-03T12:00:00Z') },
  ],
  [
    'one of eight days ago does not',
    { systemMessage: message, users: leftDaysAgo(8) },
    { kind: 'refused', message },
  ],
  [
    'nor does one with another type',
    { type: 'blocked', systemMessage: message, users: leftDaysAgo(1) },
    { kind: 'refused', message },
  ],
  [
    'a reason stands in for a message',
    { blackReason: '욕설' },
    { kind: 'refused', message: '욕설' },
  ],
  ['a refusal without words', { type: 'other' }, { kind: 'refused', message: failed }],
])('%s', (_name, result, expected) => {
  // Each row states just what differs from a bare refusal. toMatchObject compares the named fields
  // alone, so a row may leave out the kind.
  expect(readCertification({ isSuccess: false, ...result }, now)).toMatchObject(expected);
});

test.each([
  ['010', '010'],
  ['0101', '010-1'],
  ['010-0000-', '010-0000'],
  ['0100000010', '010-0000-010'],
  ['010 0000 0101', '010-0000-0101'],
  ['010000001012', '010000001012'],
  ['+82 10-0000-0101', '010-0000-0101'],
  ['+82010', '010'],
])('%s shows as %s', (typed, shown) => {
  // For +82 10-0000-0101 the prefix becomes 0, which gives 01000000101 and then 010-0000-0101. In
  // +82010 the zero after the prefix is swallowed with it, so it is not doubled. Twelve digits are
  // too many and stay ungrouped.
  expect(groupPhoneNumber(digitsOf(typed))).toBe(shown);
});
