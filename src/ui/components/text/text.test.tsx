/*
 * Draws the text components into a page and checks what can be read there: text content, computed
 * colours, labels and the calls of handlers. `lineHeightAsPadding` and `textRuns` are plain
 * functions and are tested without drawing. Drawing, typing and pressing are awaited, so that
 * state changes have reached the page before it is read.
 */
import { act, Fragment } from 'react';

import { draw, page, typeInto } from '@/testing/page';

import { HyperLinkTextContainer } from '../labels/HyperLinkTextContainer';
import { Text } from '../native';
import { CTextInput } from './CTextInput';
import { AskedFact, Fact } from './Fact';
import { HighlightText } from './HighlightText';
import { lineHeightAsPadding } from './inputStyle';
import { LabeledValueText } from './LabeledValueText';
import { SearchForm } from './SearchForm';
import { textRuns } from './textRuns';

// Signs that a pattern would interpret, an overlap, a difference in case and an empty keyword.
// `aaa` holds `aa` once, since the search goes on behind a match.
test.each([
  { text: '수학(상), 수학(하)', highlight: '수학(', marked: ['수학(', '수학('] },
  { text: '3.5점, 3x5점', highlight: '3.5', marked: ['3.5'] },
  { text: 'aaa', highlight: 'aa', marked: ['aa'] },
  { text: 'Velmo velmo', highlight: 'velmo', marked: ['velmo'] },
  { text: '수학', highlight: '', marked: [] },
])('"$highlight" is marked in "$text" as it is typed', async ({ text, highlight, marked }) => {
  await draw(<HighlightText text={text} highlight={highlight} />);
  expect(page.textContent).toBe(text);
  // The pieces between the marks are bare text nodes, which `children` leaves out, so the marks
  // alone are listed.
  expect([...page.children[0].children].map((mark) => mark.textContent)).toEqual(marked);
});

test('of three occurrences one alone can be marked', async () => {
  const style = { color: 'rgb(1, 2, 3)' };
  await draw(
    <HighlightText text="나 나 나" highlight="나" highlightIndex={1} hightlihgtStyle={style} />,
  );
  const colours = [...page.children[0].children].map((mark) => getComputedStyle(mark).color);
  expect(colours.map((colour) => colour === style.color)).toEqual([false, true, false]);
});

// JSX makes two children of this value, `-` and `7,500원`. Neither is an element, so they share one
// `Text`, and `childrenStyle` reaches both.
test('a value of several pieces is one text', async () => {
  await draw(
    <LabeledValueText label="납부한 이용요금" childrenStyle={{ color: 'rgb(1, 2, 3)' }}>
      -{'7,500원'}
    </LabeledValueText>,
  );
  const value = page.firstElementChild!.lastElementChild!;
  expect(value.textContent).toBe('-7,500원');
  expect(getComputedStyle(value).color).toBe('rgb(1, 2, 3)');
});

// An empty string counts as missing: `Fact` keeps just its label, while `AskedFact` adds `미등록`.
test.each([
  [Fact, '', '성적'],
  [AskedFact, '', '성적미등록'],
  [AskedFact, '1등급', '성적1등급'],
])('only a fact that is asked for says that it is missing', async (Component, value, shown) => {
  await draw(<Component label="성적">{value}</Component>);
  expect(page.textContent).toBe(shown);
});

/**
 * Looks for the input when called, so a field has to be drawn first.
 */
const type = (text: string) => typeInto(page.querySelector('input')!, text);

// Full-width digits are no digits here: `１２-` is reported as an empty text.
test.each([
  ['number', '123-45a', '12345'],
  ['number', '１２-', ''],
  ['string', '123-45a', '123-45a'],
] as const)('a field for a %s reports "%s" as "%s"', async (valueType, typed, reported) => {
  const onChangeText = jest.fn();
  await draw(<CTextInput valueType={valueType} onChangeText={onChangeText} />);
  await type(typed);
  expect(onChangeText).toHaveBeenCalledWith(reported);
});

// Half of what the line height exceeds the font size is added to each padding: (22 - 15) / 2 =
// 3.5, and 12 + 3.5 = 15.5. Without a style the defaults give 3. A percentage can't be added to,
// so 3 replaces `10%`, while 4 becomes 7.
test.each([
  [
    { fontSize: 15, lineHeight: 22, paddingVertical: 12 },
    { paddingTop: 15.5, paddingBottom: 15.5 },
  ],
  [undefined, { paddingTop: 3, paddingBottom: 3 }],
  [{ paddingTop: '10%', paddingBottom: 4 } as const, { paddingTop: 3, paddingBottom: 7 }],
])('the line height of %j becomes padding on iOS', (style, paddings) => {
  expect(lineHeightAsPadding(style)).toMatchObject({
    ...paddings,
    paddingVertical: 0,
    lineHeight: 0,
  });
});

test('the search field offers to clear exactly what was searched', async () => {
  const onSearchPress = jest.fn();
  // Draws the form again with another value; the steps below rely on it remembering its last
  // search between the calls.
  const show = (value: string, autoSearch = false) =>
    draw(
      <SearchForm
        input={{ value, isFocused: false, props: { value } }}
        {...{ autoSearch, onSearchPress }}
      />,
    );
  // Looked up at each use, so that no element from an earlier drawing is read or pressed.
  const icon = () => page.querySelector<HTMLElement>('[role=button]')!;
  const label = () => icon().getAttribute('aria-label');

  await show('서울대');
  expect(label()).toBe('검색');
  await act(async () => icon().click());
  expect(onSearchPress).toHaveBeenCalledTimes(1);
  expect(label()).toBe('검색어 지우기');
  await show('서울대학');
  expect(label()).toBe('검색');
  // Back at the searched text, the icon clears again without a new press, because only the last
  // searched value is compared.
  await show('서울대');
  expect(label()).toBe('검색어 지우기');
  await show('서', true);
  expect(label()).toBe('검색어 지우기');
  // An empty field has nothing to clear, and this goes before `autoSearch`.
  await show('', true);
  expect(label()).toBe('검색');
});

// A partial text is styled once for each time it is listed. The empty run before the first `14일`
// is dropped, which leaves two runs.
test('a text that occurs twice is styled once', () => {
  expect(textRuns('14일 안, 14일 뒤', ['14일'], ['bold'])).toEqual([
    { text: '14일', style: 'bold' },
    { text: ' 안, 14일 뒤' },
  ]);
});

test.each([
  ['a text', Fragment],
  ['a text with links', HyperLinkTextContainer],
])('of %s that is very long a part shows, and the rest with more presses', async (_, Frame) => {
  // 9 signs and 8,000 times 3 make 24,009: more than two parts of 10,000 and less than three, so
  // two presses show everything.
  const text = `www.a.kr ${'가나 '.repeat(8000)}`;
  const show = (shown: string) =>
    draw(
      <Frame>
        <Text>{shown}</Text>
      </Frame>,
    );
  await show(text);
  const more = () => page.querySelector<HTMLElement>('[role=button], button');
  for (const length of [10_000, 20_000]) {
    expect(page.textContent).toBe(`${text.slice(0, length)}… 더 보기`);
    await act(async () => more()!.click());
  }
  expect(page.textContent).toBe(text);
  expect(more()).toBeNull();
  // One more sign makes it another text, which starts again at its first part although the one
  // before was fully open.
  await show(`${text}!`);
  expect(more()).not.toBeNull();
});
