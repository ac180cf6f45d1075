/*
 * Checks the label readers with known and unknown codes, the choice of a video's state, and the
 * search for banks by name or code.
 */
import { getEscrowBankCode, getEscrowBankName } from './banks';
import {
  GetJobOfferSalaryType,
  GetJobOfferWorkType,
  GetShortJobOfferSalaryType,
  JobOfferSalaryTypes,
} from './jobOfferLabels';
import { GetClassInfoVideoState, GetGender, GetLessonType, getUnivStateName } from './labels';

// The same gender code reads differently by role, and without a role it gets the general word. An
// unknown gender has no label even where the role is known.
test.each([
  ['M', 'tutee', '남학생'],
  ['F', 'parent', '엄마'],
  ['M', 'tutor', '남자'],
  ['F', undefined, '여자'],
  ['X', 'parent', undefined],
  [undefined, 'tutee', undefined],
])('the gender %s of a %s is %s', (gender, role, label) => {
  expect(GetGender(gender, role)).toBe(label);
});

test('an unknown code has no label, whatever its name', () => {
  expect(GetLessonType('demo_class')).toBe('시범과외');
  expect(GetLessonType('DEMO_CLASS')).toBeUndefined();
  // Plain objects inherit a member called `constructor`. A lookup that did not ask for own
  // properties would return that function here.
  expect(GetJobOfferWorkType('constructor')).toBeUndefined();
});

test('the salary types of the filter', () => {
  expect(JobOfferSalaryTypes.map(GetJobOfferSalaryType)).toEqual([
    '전체',
    '연봉',
    '월급',
    '시급',
    '비율제(기본급 있음)',
    '비율제(기본급 없음)',
  ]);
  expect(GetShortJobOfferSalaryType('SALARY_TYPE_06')).toBe('비율제');
  expect(GetShortJobOfferSalaryType('SALARY_TYPE_04')).toBe('전체');
});

// The first row has both dates, and the rejection wins. The second has a date and a manager, and
// the date wins.
test.each([
  [{ rejectedAt: '2024-05-02', publishedAt: '2024-05-01' }, 'reject'],
  [{ publishedAt: '2024-05-01', managerName: '김' }, 'publish'],
  [{ managerName: '김' }, 'checking'],
  [{}, 'ready'],
])('the video %j is %s', (video, state) => {
  expect(GetClassInfoVideoState(video)).toBe(state);
});

test('banks are found by their exact name and code', () => {
  expect(getEscrowBankName('11')).toBe('NH농협은행');
  // Codes are compared as text, so '3' does not find the bank whose code is '03'.
  expect(getEscrowBankName('3')).toBeUndefined();
  expect(getEscrowBankCode('IBK기업은행')).toBe('03');
  expect(getEscrowBankCode('국민은행')).toBeUndefined();
});

test('an unknown attendance has an empty label', () => {
  expect(getUnivStateName('scheduled')).toBe('입학 예정자');
  expect(getUnivStateName('unknown')).toBe('');
});
