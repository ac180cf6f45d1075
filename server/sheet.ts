/** A drawn page, measured in points from its upper left corner. */
export interface Sheet {
  width: number;
  height: number;
  /**
   * Drawn in this order, so a later mark covers an earlier one where they overlap.
   */
  marks: Mark[];
}
type Colour = `#${string}`;
/**
 * The presence of text tells the two kinds apart. For text, y is the baseline; for a rectangle it
 * is the upper edge.
 */
export type Mark = { x: number; y: number; colour: Colour } & (
  { text: string; size: number } | { width: number; height: number }
);

/**
 * Turns the signs that would end or open markup into numeric references, so "<" becomes "&#60;".
 * Quotes stay, which suits text between tags but not an attribute value.
 */
const escaped = (text: string) => text.replace(/[&<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

export function svgOf({ width, height, marks }: Sheet): string {
  const drawn = marks.map((mark) => {
    const { x, y, colour } = mark;
    return 'text' in mark
      ? `<text x="${x}" y="${y}" font-size="${mark.size}" fill="${colour}">${escaped(mark.text)}</text>`
      : `<rect x="${x}" y="${y}" width="${mark.width}" height="${mark.height}" fill="${colour}"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" font-family="Pretendard, 'Noto Sans KR', 'Noto Sans CJK KR', sans-serif" font-weight="500"><rect width="100%" height="100%" fill="#fff"/>${drawn.join('')}</svg>`;
}

/**
 * Gives red, green and blue as shares of one: "#ff8000" becomes "1.00 0.50 0.00". The colour needs
 * all six digits, since a short form such as "#fff" would yield NaN.
 */
const ink = (colour: Colour) =>
  [1, 3, 5].map((at) => (parseInt(colour.slice(at, at + 2), 16) / 255).toFixed(2)).join(' ');
/**
 * The font's encoding reads UTF-16 with the high byte first, while Buffer writes the low byte
 * first, hence the swap. "가" becomes "ac00".
 */
const glyphs = (text: string) => Buffer.from(text, 'utf16le').swap16().toString('hex');

const contentOf = ({ height, marks }: Sheet) =>
  marks
    .map((mark) => {
      // PDF measures upwards from the lower left corner, so y is flipped. A rectangle is placed by
      // its lower edge: on a sheet 800 high, y 100 and height 50 give 650.
      const { x, y, colour } = mark;
      return 'text' in mark
        ? `${ink(colour)} rg BT /F ${mark.size} Tf ${x} ${height - y} Td <${glyphs(mark.text)}> Tj ET`
        : `${ink(colour)} rg ${x} ${height - y - mark.height} ${mark.width} ${mark.height} re f`;
    })
    .join('\n');

const FONT = 'HYGoThic-Medium';

/** A PDF that leaves its Korean letters to the fonts of the reader. */
export function pdfOf(sheets: Sheet[]): Buffer {
  // Five fixed objects come first, then two for each sheet, the page and its content. Two sheets
  // get pages 6 and 8, with contents 7 and 9.
  const pages = sheets.map((_, i) => 6 + i * 2);
  // An object's number is its index plus one, and the references inside are written out as
  // numbers, so the first five must keep their places.
  const objects = [
    '<</Type/Catalog/Pages 2 0 R>>',
    `<</Type/Pages/Count ${pages.length}/Kids[${pages.map((id) => `${id} 0 R`).join(' ')}]>>`,
    `<</Type/Font/Subtype/Type0/BaseFont/${FONT}/Encoding/UniKS-UTF16-H/DescendantFonts[4 0 R]>>`,
    `<</Type/Font/Subtype/CIDFontType0/BaseFont/${FONT}/FontDescriptor 5 0 R/DW 1000/W[1 95 500]/CIDSystemInfo<</Registry(Adobe)/Ordering(Korea1)/Supplement 1>>>>`,
    `<</Type/FontDescriptor/FontName/${FONT}/Flags 4/FontBBox[-100 -200 1000 900]/ItalicAngle 0/Ascent 880/Descent -120/CapHeight 700/StemV 80>>`,
    ...sheets.flatMap((sheet, i) => {
      // Holds only ASCII, as the text is in hex, so its length in characters is also the length in
      // bytes that the stream must declare.
      const content = contentOf(sheet);
      return [
        `<</Type/Page/Parent 2 0 R/MediaBox[0 0 ${sheet.width} ${sheet.height}]/Resources<</Font<</F 3 0 R>>>>/Contents ${pages[i] + 1} 0 R>>`,
        `<</Length ${content.length}>>stream\n${content}\nendstream`,
      ];
    }),
  ];
  let file = '%PDF-1.5\n';
  // The offset is taken before the object is appended, so it points at the object's first byte.
  // Each entry has to be exactly 20 bytes long, which is why a space precedes the line break.
  const places = objects.map((object, i) => {
    const place = `${String(file.length).padStart(10, '0')} 00000 n \n`;
    file += `${i + 1} 0 obj\n${object}\nendobj\n`;
    return place;
  });
  // One more than the objects, because the table starts with the free entry 0.
  const size = objects.length + 1;
  const table = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}`;
  // The table is not added to file, so file.length is still the offset at which the table begins.
  return Buffer.from(
    `${file}${table}trailer\n<</Size ${size}/Root 1 0 R>>\nstartxref\n${file.length}\n%%EOF\n`,
  );
}
