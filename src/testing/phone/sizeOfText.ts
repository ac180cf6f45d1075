import type { TextStyle } from 'react-native';

/** About as wide as the app's typeface draws a letter, in parts of its size. */
const widthOf = (letter: string) => (/[\u1100-\uffef]/.test(letter) ? 0.87 : 0.55);

export function sizeOfText(text: string, style: TextStyle, limit: number, numberOfLines = 0) {
  const { fontSize = 14, lineHeight } = style;
  const widths = text.split('\n').map((line) => {
    const letters = [...line].map(widthOf);
    return letters.reduce((sum, width) => sum + width, 0) * fontSize;
  });
  // A letter stands alone where there is no room for two.
  const linesOf = (width: number) => Math.max(1, Math.ceil(width / Math.max(limit, fontSize)));
  const lines = widths.reduce((sum, width) => sum + linesOf(width), 0);
  const shown = Math.min(lines, numberOfLines || Infinity);
  return {
    width: Math.min(Math.max(...widths), limit),
    height: shown * (lineHeight || fontSize * 1.2),
  };
}
