/*
 * Pins down how a nickname is judged at three moments: a finished text strictly, one still being
 * written with an open letter at its end forgiven, and a change against the length limit of the
 * field.
 */
import { fittingNickname, nicknameFault, normalNickname, unfinishedFault } from './nickname';

test.each([
  ['민지 쌤', undefined, '민지 쌤'],
  ['  민지   쌤 ', undefined, '민지 쌤'],
  [' 민 ', undefined, undefined],
  ['민지&ㅋ', '&?=/+,#%를 제외한 특수문자만 사용 가능합니다.', '민지&ㅋ'],
  ['민지ㅋ', '사용할 수 없는 닉네임입니다.', '민지ㅋ'],
])('nickname "%s"', (text, fault, sentAs) => {
  expect(nicknameFault(text)).toBe(fault);
  expect(normalNickname(text)).toBe(sentAs);
});

test.each([
  ['안녕ㅎ', undefined],
  ['안녕ㅎㅎ', '사용할 수 없는 닉네임입니다.'],
  ['안ㄴ녕', '사용할 수 없는 닉네임입니다.'],
  ['안&ㄴ', '&?=/+,#%를 제외한 특수문자만 사용 가능합니다.'],
])('while "%s" is being written', (text, fault) => expect(unfinishedFault(text)).toBe(fault));

/**
 * Eleven syllables: one more fills the limit of 12, and two more make the 13 at which a change is
 * cut or refused.
 */
const long = '가나다라마바사아자차카';
test.each([
  ['a letter that leaves its syllable', `${long}탛`, `${long}타하`, `${long}타`],
  ['a thirteenth letter', `${long}타`, `${long}타a`, `${long}타`],
  ['a letter before the last', `${long}타`, `${long}a타`, `${long}타`],
  ['a long text', '가나', `가${long}타`, '가나'],
  ['a text that fits', '가나', `${long}타`, `${long}타`],
])('%s', (_, held, text, kept) => expect(fittingNickname(text, held)).toBe(kept));
