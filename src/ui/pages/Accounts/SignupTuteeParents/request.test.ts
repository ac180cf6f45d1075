/*
 * Tests the pure helpers behind this signup: when the payment step is offered, what the account
 * and the lesson request look like once serialized, and which grades a student or a parent sees,
 * in which order.
 */
import type { SignupData } from '@/records/account';

import { offersPaymentMethod, signupRequest, signupUser } from './request';
import { gradesFor } from './steps/grades';

/**
 * The round trip through JSON drops keys whose value is undefined, so toEqual compares only what
 * would be sent: an address with three unset regions becomes {}.
 */
const sent = (value: object) => JSON.parse(JSON.stringify(value)) as Record<string, unknown>;
/**
 * Only the id reaches the payment rule; the other fields fill the type.
 */
const city = (id: number) => ({ id, name: '', orderSeq: id, towns: [] });

test('only a wizard opened for a parent of the city offers safe payment', () => {
  expect(offersPaymentMethod('parent', { marketingConsented: false, addressCity: city(1) })).toBe(
    true,
  );
  expect(offersPaymentMethod('parent', { marketingConsented: false, addressCity: city(2) })).toBe(
    false,
  );
  // A student who became a parent on the way keeps the steps of a student.
  expect(
    offersPaymentMethod('tutee', {
      marketingConsented: false,
      userRole: 'parent',
      addressCity: city(1),
    }),
  ).toBe(false);
});

test('the account has the gender of its owner, the request that of the student', () => {
  const data: SignupData = {
    marketingConsented: false,
    phoneNumber: '01011112222',
    userRole: 'parent',
    parentsGender: 'F',
    gender: 'M',
    methods: ['online'],
    weekSchedules: ['sun', 'mon'],
  };
  expect(sent(signupUser(data, 'token'))).toEqual({
    fcmToken: 'token',
    phoneNumber: '01011112222',
    address: {},
    gender: 'F',
    userRole: 'parent',
  });
  expect(sent(signupRequest(data))).toEqual({
    userRole: 'parent',
    address: {},
    gender: 'M',
    canOnlineClass: true,
    canOfflineClass: false,
    monSchedule: true,
    tueSchedule: false,
    wedSchedule: false,
    thuSchedule: false,
    friSchedule: false,
    satSchedule: false,
    sunSchedule: true,
  });
  // The same data with the role tutee gives 'M', since parentsGender counts only for a parent.
  expect(sent(signupUser({ ...data, userRole: 'tutee' })).gender).toBe('M');
});

test('students see the grades from 14 years on, parents all, the youngest first', () => {
  const grade = (name: string, orderSeq: number, onlyParent = false) => ({
    id: orderSeq,
    name,
    orderSeq,
    onlyParent,
    departments: [],
  });
  // A higher orderSeq means a younger grade. For a student 15 and 8 fall away, as the limit is
  // below 8, and 1 and 7 stay in ascending order; a parent gets 15, 8, 7, 1.
  const grades = [grade('초1', 15, true), grade('중2', 8), grade('중3', 7), grade('사회인', 1)];
  const names = (role: 'tutee' | 'parent') => gradesFor(grades, role).map(({ name }) => name);
  expect(names('tutee')).toEqual(['사회인', '중3']);
  expect(names('parent')).toEqual(['초1', '중2', '중3', '사회인']);
});
