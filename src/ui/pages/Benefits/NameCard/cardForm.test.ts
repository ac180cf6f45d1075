/*
 * Pins down how typed phone digits are grouped, when an application may be sent, and which fields
 * are marked before and after a refusal.
 */
import { errorsOf, formatPhoneNumber, isValid } from './cardForm';

test.each([
  ['', ''],
  ['010', '010'],
  ['010123', '010-123'],
  ['01012345', '010-1234-5'],
  ['010 1234.5678', '010-1234-5678'],
  ['050412345678', '0504-1234-5678'],
  ['05041234567899', '0504-1234-5678'],
])('%j is shown as %j', (typed, shown) => {
  expect(formatPhoneNumber(typed)).toBe(shown);
});

/**
 * Valid as it stands, with design 1, which needs the English name. Each case spreads its changes
 * over it, so an `undefined` there removes a value.
 */
const whole = {
  namecardId: 1,
  nameKorea: '김하늘',
  nameEnglish: 'Kim Haneul',
  nickname: '하늘쌤',
  phoneNumber: '010-1234-5678',
  email: 'a@b.example',
  address: '벨모과외로 24-1',
};

test.each([
  [{}, true],
  [{ nameKorea: '' }, false],
  [{ nameEnglish: 'Kim Ha-neul' }, false],
  [{ nameEnglish: '' }, false],
  [{ nameEnglish: '', namecardId: 2 }, true],
  [{ nickname: undefined }, false],
  [{ email: 'a@b' }, false],
  [{ email: '' }, false],
  [{ address: undefined }, false],
])('an application with %j may be sent: %s', (changes, may) => {
  expect(isValid({ ...whole, ...changes })).toBe(may);
});

test('what is wrong is marked at once, what is missing after a refusal', () => {
  const item = { nameEnglish: '김', email: 'a b' };
  const marked = (wasRefused: boolean) =>
    Object.entries(errorsOf(item, wasRefused)).flatMap(([name, is]) => (is ? name : []));
  expect(marked(false)).toEqual(['nameEnglish', 'email']);
  // The two wrong fields, plus the missing Korean name, phone number and address.
  expect(marked(true)).toHaveLength(5);
});
