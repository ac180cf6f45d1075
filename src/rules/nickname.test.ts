import { nicknameFault, normalNickname } from './nickname';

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
