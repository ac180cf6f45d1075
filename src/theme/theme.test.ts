/*
 * Checks the style shorthand and the values built from it. A table feeds small shorthands to Style
 * and compares whole results, mainly to pin down which key wins when two write the same property.
 * Two further tests cover the derived font weights and the ready-made field styles.
 */
import { Color, Font, Style, ThemeDefaults, type StyleShorthand } from '.';

/**
 * Part of each expected result with a text code, since the code brings this colour along unless
 * tColor is given.
 */
const grey8 = { color: Color.Grayscale_8 };

test.each<[string, StyleShorthand, object]>([
  ['nothing gives nothing', {}, {}],
  [
    'a border brings its grey, also at width 0',
    { b: 0 },
    { borderWidth: 0, borderColor: Color.Grayscale_3 },
  ],
  ['a given border colour wins', { bColor: 'red', b: 1 }, { borderWidth: 1, borderColor: 'red' }],
  [
    'size and weight',
    { t: 'b1-r' },
    { fontSize: 15, lineHeight: 22, ...grey8, ...Font.fontFamily.regular },
  ],
  [
    'tw wins over the code',
    { t: 'b1-r', tw: 'm' },
    { fontSize: 15, lineHeight: 22, ...grey8, ...Font.fontFamily.medium },
  ],
  ['a size alone has no family', { t: 'b1' }, { fontSize: 15, lineHeight: 22, ...grey8 }],
  ['weight and line height need a code', { tw: 'm', tlh: 20 }, {}],
  ['a weight alone', { t: 'm' }, { ...grey8, ...Font.fontFamily.medium }],
  [
    'unknown parts are ignored',
    { t: 'constructor-lh' },
    { fontSize: 22, lineHeight: 32, ...grey8 },
  ],
  [
    'line height and colour overwrite',
    { tColor: 'white', t: 'h3', tlh: 22 },
    { fontSize: 16, lineHeight: 22, color: 'white' },
  ],
  [
    'item overwrites the layout',
    { item: 'start', layout: ['row'] },
    { flexDirection: 'row', alignItems: 'flex-start' },
  ],
  ['wrap only when true', { wrap: false }, {}],
  ['a position is absolute by default', { position: { t: 0 } }, { position: 'absolute', top: 0 }],
  [
    'a corner is written in both of its names',
    { r: 8, rtl: 0 },
    { borderRadius: 8, borderTopLeftRadius: 0, borderTopStartRadius: 0 },
  ],
])('%s', (_, shorthand, style) => {
  // toEqual passes over keys whose value is undefined, so the edges that a position leaves open
  // need not be listed.
  expect(Style(shorthand)).toEqual(style);
});

test('a weight is looked for within one family, but on Android', () => {
  expect(Font.style.Body1_M).toEqual({
    fontFamily: 'Pretendard',
    fontWeight: '500',
    fontSize: 15,
    lineHeight: 22,
    color: Color.Grayscale_8,
  });
  // Header2_5 exists only as a base style and is left out when the weights are generated.
  expect(Font.style).not.toHaveProperty('Header2_5_B');
});

test('the ready-made field styles', () => {
  // Written as literal numbers, so a change to the space, radius or colour constants shows up
  // here.
  expect(ThemeDefaults.Style.FormWrapper).toEqual({
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '#E0E0E0',
    borderRadius: 8,
  });
  expect(ThemeDefaults.Style.BottomButton).toMatchObject({ fontSize: 16, lineHeight: 24 });
});
