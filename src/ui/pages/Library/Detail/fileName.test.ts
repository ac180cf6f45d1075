/*
 * Checks that titles become names ending in .pdf, with unfit characters replaced and long ones
 * cut.
 */
import { fileNameOf } from './fileName';

test.each([
  ['수열', '수열.pdf'],
  ['수열.pdf', '수열.pdf'],
  ['수열.PDF', '수열.PDF.pdf'],
  ['../고1/영어\\본문', '.._고1_영어_본문.pdf'],
  ['100% 적중: "기출" #1?\n', '100_ 적중_ _기출_ _1__.pdf'],
  ['😀'.repeat(100), `${'😀'.repeat(80)}.pdf`],
])('%j is saved as %j', (title, name) => expect(fileNameOf(title)).toBe(name));
