/*
 * Defines the app's type sizes, font families and ready-made text styles. One table of sizes feeds
 * both the plain numbers on Font and the text styles, which start in regular weight and the
 * default grey. Weighted styles are then derived by laying a family over a base style, and Font
 * gathers the results. It is all computed once at load, in the order written, because each
 * constant reads those above it.
 */
import { Platform, type TextStyle } from 'react-native';

import { Color } from './color';

export type Weight = 'light' | 'regular' | 'medium' | 'bold';
/**
 * The weight may be undefined but its key is there, so spreading a Family over a style also clears
 * the weight that was set before.
 */
type Family = Required<Pick<TextStyle, 'fontFamily'>> & Pick<TextStyle, 'fontWeight'>;

// On Android each weight is a family of its own, and a weight beside it would make the system
// embolden the face a second time.
const family = (name: string, weight: TextStyle['fontWeight']): Family =>
  Platform.OS === 'android'
    ? { fontFamily: `Pretendard-${name}`, fontWeight: undefined }
    : { fontFamily: 'Pretendard', fontWeight: weight };

const fontFamily: Record<Weight, Family> = {
  light: family('Light', '300'),
  regular: family('Regular', '400'),
  medium: family('Medium', '500'),
  bold: family('Bold', '700'),
};

/**
 * Sizes and line heights go in pairs, such as body1 with 15 and 22. A new pair reaches the
 * shorthand codes only through a field on Font and an entry in the size table of Style.
 */
const scale = {
  xxl_header: 40,
  xxl_header_line_height: 52,
  xl_header: 24,
  xl_header_line_height: 34,
  l_header: 22,
  l_header_ling_height: 32,
  header1: 20,
  header1_line_height: 30,
  header2: 18,
  header2_line_height: 26,
  header2_5: 17,
  header2_5_line_height: 24,
  header3: 16,
  header3_line_height: 24,
  body1: 15,
  body1_line_height: 22,
  body2: 14,
  body2_line_height: 20,
  caption1: 13,
  caption1_line_height: 18,
  caption2: 12,
  caption2_line_height: 18,
  badge: 11,
  badge_line_height: 16,
  app_bar_text: 10,
  app_bar_text_line_height: 14,
} as const;

/**
 * The default colour applies when the argument is undefined, so the helpers below can pass on
 * their own missing colour: body1() becomes 15 over 22 in Grayscale_8.
 */
const text = (fontSize: number, lineHeight: number, color: string = Color.Grayscale_8) => ({
  ...fontFamily.regular,
  fontSize,
  lineHeight,
  color,
});

const body1 = (color?: string) => text(scale.body1, scale.body1_line_height, color);
const caption2 = (color?: string) => text(scale.caption2, scale.caption2_line_height, color);
const badge = (color?: string) => text(scale.badge, scale.badge_line_height, color);

/**
 * Base styles, in regular weight throughout. The names with a suffix differ from their base in
 * colour alone, for instance Body1_GR5 from Body1.
 */
const defaultStyle = {
  Header1: text(scale.header1, scale.header1_line_height),
  Header2: text(scale.header2, scale.header2_line_height),
  Header2_5: text(scale.header2_5, scale.header2_5_line_height),
  Header3: text(scale.header3, scale.header3_line_height),
  Body1: body1(),
  Body1_GR5: body1(Color.Grayscale_5),
  Body1_GR6: body1(Color.Grayscale_6),
  Body1_GR7: body1(Color.Grayscale_7),
  Body2: text(scale.body2, scale.body2_line_height),
  Caption1: text(scale.caption1, scale.caption1_line_height),
  Caption2: caption2(),
  Caption2_Gray5: caption2(Color.Grayscale_5),
  Caption2_Gray6: caption2(Color.Grayscale_6),
  Caption2_Gray7: caption2(Color.Grayscale_7),
  Caption2_Gray9: caption2(Color.Grayscale_9),
  Badge: badge(),
  Badge7: badge(Color.Grayscale_7),
  Badge10: badge(Color.Grayscale_10),
  Badge11: badge(Color.Grayscale_50),
  AppBarText: text(scale.app_bar_text, scale.app_bar_text_line_height),
};

/**
 * The base names that get a variant for each weight. Header2_5 is not among them, so Font.style
 * has no Header2_5_B; adding a name here creates its four variants and their types together.
 */
const weighted = [
  'Header1',
  'Header2',
  'Header3',
  'Body1',
  'Body2',
  'Caption1',
  'Caption2',
  'Badge',
  'AppBarText',
] as const;
/**
 * The suffix letter and the weight it selects. Style uses the same letters in lower case.
 */
const letters = { B: 'bold', M: 'medium', R: 'regular', L: 'light' } as const;

/**
 * Derived from the two constants above, so a misspelt name such as Body1_X fails to compile.
 */
type WeightedName = `${(typeof weighted)[number]}_${keyof typeof letters}`;

/**
 * Nine names times four letters give 36 styles. For Body1_M the base gives 15, 22 and Grayscale_8
 * in regular, then the medium family is spread last and replaces the regular one; in the reverse
 * order regular would win. The cast restores the key names, which Object.fromEntries loses.
 */
const weightedStyles = Object.fromEntries(
  weighted.flatMap((name) =>
    Object.entries(letters).map(([letter, weight]) => [
      `${name}_${letter}`,
      { ...defaultStyle[name], ...fontFamily[weight] },
    ]),
  ),
) as Record<WeightedName, TextStyle>;

export class Font {
  static readonly fontFamily = fontFamily;
  /**
   * The same greys as LightColor and DarkColor in style below, here as plain strings; change them
   * together.
   */
  static readonly lightColor = Color.Grayscale_6;
  static readonly darkColor = Color.Grayscale_9;

  static readonly xxl_header = scale.xxl_header;
  static readonly xxl_header_line_height = scale.xxl_header_line_height;
  static readonly xl_header = scale.xl_header;
  static readonly xl_header_line_height = scale.xl_header_line_height;
  static readonly l_header = scale.l_header;
  static readonly l_header_ling_height = scale.l_header_ling_height;
  static readonly header1 = scale.header1;
  static readonly header1_line_height = scale.header1_line_height;
  static readonly header2 = scale.header2;
  static readonly header2_line_height = scale.header2_line_height;
  static readonly header2_5 = scale.header2_5;
  static readonly header2_5_line_height = scale.header2_5_line_height;
  static readonly header3 = scale.header3;
  static readonly header3_line_height = scale.header3_line_height;
  static readonly body1 = scale.body1;
  static readonly body1_line_height = scale.body1_line_height;
  static readonly body2 = scale.body2;
  static readonly body2_line_height = scale.body2_line_height;
  static readonly caption1 = scale.caption1;
  static readonly caption1_line_height = scale.caption1_line_height;
  static readonly caption2 = scale.caption2;
  static readonly caption2_line_height = scale.caption2_line_height;
  static readonly badge = scale.badge;
  static readonly badge_line_height = scale.badge_line_height;
  static readonly app_bar_text = scale.app_bar_text;
  static readonly app_bar_text_line_height = scale.app_bar_text_line_height;

  static readonly defaultStyle = defaultStyle;
  /**
   * Holds the alignments and colours that can be laid over other styles, the generated weights,
   * and coloured variants. The coloured ones are written by hand because the generator starts from
   * the uncoloured bases only.
   */
  static readonly style = {
    alignLeft: { textAlign: 'left' } as TextStyle,
    alignRight: { textAlign: 'right' } as TextStyle,
    alignCenter: { textAlign: 'center' } as TextStyle,
    LightColor: { color: Color.Grayscale_6 } as TextStyle,
    DarkColor: { color: Color.Grayscale_9 } as TextStyle,
    ...weightedStyles,
    Body1_R_GR5: { ...defaultStyle.Body1_GR5, ...fontFamily.regular },
    Body1_R_GR6: { ...defaultStyle.Body1_GR6, ...fontFamily.regular },
    Body1_R_GR7: { ...defaultStyle.Body1_GR7, ...fontFamily.regular },
    Caption2_M_G6: { ...defaultStyle.Caption2_Gray6, ...fontFamily.medium },
    Caption2_M_G7: { ...defaultStyle.Caption2_Gray7, ...fontFamily.medium },
    Caption2_M_G9: { ...defaultStyle.Caption2_Gray9, ...fontFamily.medium },
    Caption2_R_G5: { ...defaultStyle.Caption2_Gray5, ...fontFamily.regular },
    Caption2_R_G7: { ...defaultStyle.Caption2_Gray7, ...fontFamily.regular },
    Badge7_R: { ...defaultStyle.Badge7, ...fontFamily.regular },
    Badge10_R: { ...defaultStyle.Badge10, ...fontFamily.regular },
    Badge11_R: { ...defaultStyle.Badge11, ...fontFamily.regular },
  };
}
