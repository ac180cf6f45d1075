/*
 * Checks the label parts at three depths: plain functions are called directly, label elements are
 * rendered to static markup and compared by their text, and one case draws a live page for focus
 * and key events. The tables hold the edge values at which a result changes.
 */
import { act } from 'react';
import { renderToStaticMarkup } from 'react-dom/server';

import { links } from '@/platform/links';
import { draw, page } from '@/testing/page';

import { ThrottledPressable } from '../buttons/ThrottledPressable';
import { Text } from '../native';
import { degreeRate, degreesOf } from './degrees';
import { HyperLinkTextContainer } from './HyperLinkTextContainer';
import { Label } from './Label';
import { linkPieces } from './linkPieces';
import { MembershipLevelLabel } from './MembershipLevelLabel';

/**
 * Style elements go first, content and all; the second pattern alone would strip their tags and
 * leave the CSS in the text.
 */
const textOf = (element: React.ReactNode) =>
  renderToStaticMarkup(element).replace(/<style.*?<\/style>|<[^>]+>/g, '');

// A missing, zero or NaN value counts as 36.5. The bands change between 36.4 and 36.5, and between
// 39.9 and 40.
test.each([
  [undefined, 36.5, 'middle'],
  [0, 36.5, 'middle'],
  [NaN, 36.5, 'middle'],
  [36.4, 36.4, 'low'],
  [39.9, 39.9, 'middle'],
  [40, 40, 'high'],
])('a temperature of %p counts as %p, %s', (value, degrees, band) => {
  expect(degreesOf(value)).toEqual({ degrees, band });
});

test('the starting temperature fills 55 % of the bar', () => {
  expect(degreeRate(36.5)).toBeCloseTo(0.55);
});

// A bare text child wins over the title, but an element child does not: the title then replaces
// it.
test.each([
  [
    'a text child comes before the title',
    <Label key="" title="제목">
      글
    </Label>,
    '글',
  ],
  [
    'the title comes before an element',
    <Label key="" title="제목">
      <Text>글</Text>
    </Label>,
    '제목',
  ],
  [
    'an element shows without a title',
    <Label key="">
      <Text>글</Text>
    </Label>,
    '글',
  ],
  ['level 0 asks for nothing', <MembershipLevelLabel key="" level={0} />, '모든 회원'],
  ['a level is a requirement', <MembershipLevelLabel key="" level={3} />, 'Lv. 3 이상'],
  ["a member's own level", <MembershipLevelLabel key="" isLvMode />, 'Lv. 0'],
])('%s', (_, label, text) => {
  expect(textOf(label)).toBe(text);
});

test.each([
  ['자료는 https://a.kr/b?c=1. 보세요', 'https://a.kr/b?c=1', 'https://a.kr/b?c=1'],
  ['(www.a.kr/b_(c))', 'www.a.kr/b_(c)', 'https://www.a.kr/b_(c)'],
  ['HTTPS://A.KR, 끝', 'HTTPS://A.KR', 'HTTPS://A.KR'],
  ['javascript:alert(1) https:// 없음', undefined, undefined],
])('the link in "%s"', (text, shown, url) => {
  const pieces = linkPieces(text);
  expect(pieces.map((piece) => piece.text).join('')).toBe(text);
  // Without a link both sides are undefined: `find` meets no piece with a url, and `shown &&`
  // stops at the missing text.
  expect(pieces.find((piece) => piece.url)).toEqual(shown && { text: shown, url });
});

test('an address reads as it leads, whatever stands before it', () => {
  const address = 'www.a.kr/yap/rk.b.www';
  const url = `https://${address}`;
  expect(linkPieces(`\u202e${address}`)).toEqual([{ text: address, url }]);
});

test('the keyboard opens a link, and not what the text lies on', async () => {
  const openUrl = jest.spyOn(links, 'openUrl').mockResolvedValue(true);
  const onPress = jest.fn();
  await draw(
    <ThrottledPressable onPress={onPress}>
      <HyperLinkTextContainer>자료는 https://a.kr 에 있어요</HyperLinkTextContainer>
    </ThrottledPressable>,
  );
  const link = page.querySelector<HTMLElement>('[role=link]')!;
  link.focus();
  expect(document.activeElement).toBe(link);
  await act(async () => {
    // The events must bubble to reach the pressable around the text; otherwise the last
    // expectation would hold without proving anything.
    for (const type of ['keydown', 'keyup']) {
      link.dispatchEvent(new KeyboardEvent(type, { key: 'Enter', bubbles: true }));
    }
  });
  expect(openUrl.mock.calls).toEqual([['https://a.kr']]);
  expect(onPress).not.toHaveBeenCalled();
});
