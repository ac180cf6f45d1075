/*
 * Puts a spy in place of the platform's `openUrl` to see which address `openWebPage` hands on for
 * a typed text.
 */
import { links } from '@/platform/links';

import { openWebPage } from './openUrl';

test.each([
  [' https://a.kr/b ', 'https://a.kr/b'],
  ['HTTP://a.kr', 'HTTP://a.kr'],
  ['blog.naver.com/a', 'https://blog.naver.com/a'],
  ['a.kr:8080/b', 'https://a.kr:8080/b'],
  ['javascript:alert(1)', undefined],
  ['tel:0212345678', undefined],
  ['velmostudy://MainPage', undefined],
  [' ', undefined],
  [undefined, undefined],
])('what was typed as %j opens %j', (typed, opened) => {
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue(true);
  openWebPage(typed);
  // Comparing the whole list of calls also proves that nothing was opened twice, or at all where
  // undefined is expected.
  expect(openUrl.mock.calls).toEqual(opened ? [[opened]] : []);
  openUrl.mockRestore();
});
