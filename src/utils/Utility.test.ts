/*
 * Tests Utility together with helpers that are imported directly: share codes, university names
 * and the reading of Open Graph entries. Toasts are observed through toastStore while a fake clock
 * moves on. Opening an address is observed through a spy on links, so nothing leaves the test. The
 * remaining checks compare plain inputs with their results.
 */
import { links } from '@/platform/links';
import { toastStore } from '@/platform/toast/toast';
import { Color } from '@/theme';

import { readOpenGraph } from './openGraph';
import { generateShareMyTutorItemCode, generateShareTutorItemCode } from './shareCodes';
import { getUniversityInfoText, getUniversityShortName } from './universityText';
import { Utility } from './Utility';

/**
 * Gives undefined when no toast is showing, which the last step of the toast test relies on.
 */
const text = () => toastStore.get()?.options.text;

// The second toast appears at 1500 ms and must still be there at 3000 ms. A timer left over from
// the first could otherwise take it away early. The third replaces it at once and is gone 2000 ms
// later.
test('at most one toast of any kind is on screen, until its time is over', () => {
  jest.useFakeTimers();
  Utility.RedToast('빨강');
  expect(toastStore.get()?.options.backgroundColor).toBe(Color.ZidudiVov_D4);
  jest.advanceTimersByTime(1500);
  Utility.NormalToast('가운데', 0);
  expect(text()).toBe('가운데');
  expect(toastStore.get()?.position).toBe(0);
  jest.advanceTimersByTime(1500);
  expect(text()).toBe('가운데');
  Utility.Toast('저장했어요');
  expect(text()).toBe('저장했어요');
  jest.advanceTimersByTime(2000);
  expect(text()).toBeUndefined();
  jest.useRealTimers();
});

// Only listed kinds of address are passed on. Capitals or a leading space do not get another
// scheme through.
test.each([
  ['https://a.kr', true],
  ['tel:0212345678', true],
  ['mailto:a@b.kr', true],
  ['market://details?id=a', true],
  ['velmostudy://MainPage', true],
  ['javascript:alert(1)', false],
  [' JavaScript:alert(1)', false],
  ['file:///etc/hosts', false],
  ['intent://x#Intent;end', false],
  ['', false],
])('whether %s is handed to the system: %s', (url, opened) => {
  // The spy replaces the property on links, so OpenURL has to look the function up there when
  // called. The count is read without waiting, so the call must also happen synchronously.
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue(true);
  Utility.OpenURL(url);
  expect(openUrl).toHaveBeenCalledTimes(opened ? 1 : 0);
  openUrl.mockRestore();
});

// Korean text may contain Latin letters but no consonant or vowel standing alone, as in '하하ㅎ'.
test.each([
  ['isValidNickname', '', true],
  ['isValidNickname', '벨모 선생님!', true],
  ['isValidNickname', '1#', false],
  ['isValidNickname', '100%', false],
  ['isValidKorean', '', true],
  ['isValidKorean', 'velmo', true],
  ['isValidKorean', '하하ㅎ', false],
  ['isValidKorean', 'ㅣ', false],
  ['isValidEmail', 'a@b.c', true],
  ['isValidEmail', 'a.b@c.co.kr', true],
  ['isValidEmail', 'a@b', false],
  ['isValidEmail', 'a@.c', false],
  ['isValidEmail', 'a @b.c', false],
  ['isValidEmail', 'a@b.c\n', false],
] as const)('%s(%j) is %s', (check, text, valid) => {
  // Each check runs twice because a regular expression with the g flag remembers its position
  // between calls and could answer differently the second time.
  expect([Utility[check](text), Utility[check](text)]).toEqual([valid, valid]);
});

// The landing picks the tab. Characters with a meaning in a query are escaped, so '&' becomes %26,
// while spaces and Korean letters stay readable. A payload without the fields its landing needs
// gives no link.
test.each([
  [{ landing: 'user_auth' }, 'MenuTab?_notification=id7&landing=user_auth&'],
  [
    { landing: 'chat_room', moduleType: 'lesson', roomId: 123, open: 'progress' },
    'ChatTab?_notification=id7&landing=chat_room&moduleType=lesson&roomId=123&open=progress',
  ],
  [
    { landing: 'community_board', type: 'salon', themeId: '0', themeTitle: '100% 엄마&아빠? #1=' },
    'CommunityTab?_notification=id7&landing=community_board&type=salon&themeId=0&themeTitle=100%25 엄마%26아빠%3F %231%3D',
  ],
  [
    { landing: 'my_lesson_tutor', type: '', detail: 'x' },
    'LessonTab?_notification=id7&landing=my_lesson_tutor&detail=x',
  ],
  [{ landing: 'chat_room', moduleType: 'lesson' }, undefined],
  [{ landing: 'community_board' }, undefined],
  [{ landing: 'elsewhere' }, undefined],
  [null, undefined],
])('the link of a push with %j', (payload, link) => {
  // The && passes undefined through, so a missing link is not expected as an address ending in
  // 'undefined'.
  expect(Utility.getNotificationLinkUrl({ identifier: 'id7', payload })).toBe(
    link && `velmostudy://MainPage/${link}`,
  );
});

test('names of universities', () => {
  // 대학교 is shortened to 대, and the part after it is kept.
  expect(getUniversityShortName('한국대학교 대학원')).toBe('한국대 대학원');
  expect(getUniversityInfoText({ name: '한국대학교', campus: { name: '[서울]' } })).toBe(
    '한국대[서울]',
  );
  expect(getUniversityInfoText({ name: '한국대학교', shortName: '' })).toBe('');
  expect(getUniversityInfoText({})).toBeUndefined();
});

// The codes use the first six characters in capitals, so '34' does not appear. The filler between
// them is checked only for its length.
test('share codes', () => {
  expect(generateShareMyTutorItemCode('ab12cd34')).toMatch(/^AB12\w{3}CD$/);
  expect(generateShareTutorItemCode('ab12cd34')).toMatch(/^AB\w{3}12\w{4}CD$/);
  expect(generateShareMyTutorItemCode('')).toBe('');
  expect(generateShareTutorItemCode(undefined)).toBe('');
});

test('the Open Graph entries of a page', () => {
  const html = `<head><meta charset="utf-8"><meta content='a &amp;lt; "b"' property="og:title">
    <meta property="og:image" content="https://a.kr/1.png"/></head>`;
  // Either order of attributes and either kind of quotes is read. Entities are decoded once only:
  // '&amp;lt;' becomes '&lt;', not '<'.
  expect(readOpenGraph('https://a.kr', html)).toEqual({
    url: 'https://a.kr',
    title: 'a &lt; "b"',
    image: 'https://a.kr/1.png',
  });
  // An ordinary title element does not stand in for missing Open Graph entries.
  expect(readOpenGraph('https://a.kr', '<title>없음</title>')).toBeUndefined();
});
