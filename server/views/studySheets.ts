/*
 * Draws study files as sheets, which are lists of rectangles and texts with positions. Colour and
 * questions follow from the subject of the file, and the squares from the bits of its id, so the
 * same file gives the same drawing each time. coverOf draws the small square, sheetOf one page,
 * and spreadOf sets two pages from sheetOf next to each other. The marks are plain data; drawing
 * them is left to the caller.
 */
import type { StudyFile } from '../records/content';
import type { Mark, Sheet } from '../sheet';

/**
 * The keys of both tables below. As Records they must cover each subject, so a new one does not
 * compile until it has a colour and a question.
 */
type Subject = '국어' | '영어' | '수학' | '과학' | '입시';

const colours: Record<Subject, `#${string}`> = {
  국어: '#e8734a',
  영어: '#4a7fe8',
  수학: '#12a58a',
  과학: '#7a5be0',
  입시: '#c98a1b',
};
const questions: Record<Subject, (n: number) => string> = {
  국어: (n) => `글쓴이의 태도가 ${n}문단에서 어떻게 달라지는지 두 문장으로 쓰시오.`,
  영어: (n) => `${n}번째 빈칸에 들어갈 말을 고르고, 그 까닭을 지문에서 찾으시오.`,
  // The slope runs from 2 to 8 and is never 0, so there is always an x-intercept. Question 8 asks
  // for y = 3x - 24, which crosses the axis at 8.
  수학: (n) => `일차함수 y = ${(n % 7) + 2}x - ${n * 3}의 x절편과 y절편을 구하시오.`,
  과학: (n) => `질량이 ${n} kg인 수레가 미끄러질 때 작용하는 힘을 모두 그리시오.`,
  입시: (n) => `${n}학기 활동 가운데 가장 오래 고민한 일을 세 문장으로 적으시오.`,
};
/**
 * Compares the end of the name, so 고등수학 counts as 수학. A file with no subject, or with one that
 * matches none, falls back to 입시.
 */
const subjectOf = ({ subject }: StudyFile) =>
  (Object.keys(colours) as Subject[]).find((name) => subject?.name.endsWith(name)) ?? '입시';

const DARK = '#444444';
const PALE = '#e0e0e0';

/** The lines of a text, broken at its blanks. */
function linesOf(text: string, length: number): string[] {
  return text.split(' ').reduce<string[]>((lines, word) => {
    const last = lines.at(-1);
    // The strict comparison leaves room for the blank: with a length of 9, two words of 4 letters
    // fit exactly. A word longer than the limit is not cut and gets a line to itself.
    if (last !== undefined && last.length + word.length < length)
      lines[lines.length - 1] += ` ${word}`;
    else lines.push(word);
    return lines;
  }, []);
}

/**
 * The place and look of a text without the words. y is that of the first line; each further one
 * lies 1.4 times the size lower, so at size 23 and y 108 the second is at 140.2.
 */
type Ink = Omit<Extract<Mark, { text: string }>, 'text'>;
const write = (text: string, length: number, { y, ...at }: Ink): Mark[] =>
  linesOf(text, length).map((line, i) => ({ ...at, text: line, y: y + i * at.size * 1.4 }));

/** Squares in an order of its own, by which a file is known again. */
const pattern = ({ id }: StudyFile, x: number, y: number, side: number): Mark[] =>
  Array.from({ length: 20 }, (_, i) => i)
    .filter((i) => (id * 2_654_435_761) & (1 << i))
    .map((i) => ({
      x: x + (i % 5) * side,
      y: y + Math.floor(i / 5) * side,
      width: side - 2,
      height: side - 2,
      colour: '#ffffff',
    }));

/** The square that stands for a file in lists. */
export function coverOf(file: StudyFile): Sheet {
  const colour = colours[subjectOf(file)];
  return {
    width: 204,
    height: 204,
    marks: [
      { x: 0, y: 0, width: 204, height: 156, colour },
      ...pattern(file, 118, 14, 14),
      ...write(file.seriesName ?? '', 9, { x: 16, y: 108, size: 23, colour: '#ffffff' }),
      { text: file.companyName ?? '', x: 16, y: 187, size: 18, colour: DARK },
    ],
  };
}

/**
 * Also bound to the layout: the rows are 170 apart, so the fourth ends with its rule at 760, above
 * the page number at 810. A fifth would end at 930, beyond the page height of 842.
 */
const QUESTIONS = 4;

/** A page of the file, the title page first. */
export function sheetOf(file: StudyFile, page: number): Sheet {
  // Pages count from 1. No upper limit is checked here, so the caller has to know how many pages
  // the file has.
  const colour = colours[subjectOf(file)];
  const a4 = { width: 595, height: 842 };
  if (page === 1) {
    return {
      ...a4,
      marks: [
        { x: 0, y: 0, width: 595, height: 420, colour },
        ...pattern(file, 355, 60, 36),
        { text: file.seriesName ?? '', x: 56, y: 360, size: 24, colour: '#ffffff' },
        ...write(file.name, 18, { x: 56, y: 490, size: 32, colour: DARK }),
        { text: file.companyName ?? '', x: 56, y: 770, size: 18, colour: DARK },
      ],
    };
  }
  // The numbering runs on over the pages, the title page not counted: page 2 starts at question 1
  // and page 3 at question 5.
  const first = (page - 2) * QUESTIONS + 1;
  return {
    ...a4,
    marks: [
      { text: file.name, x: 56, y: 62, size: 13, colour },
      { x: 56, y: 74, width: 483, height: 2, colour },
      ...Array.from({ length: QUESTIONS }, (_, i): Mark[] => [
        { text: `${first + i}.`, x: 56, y: 122 + i * 170, size: 15, colour },
        ...write(questions[subjectOf(file)](first + i), 34, {
          x: 86,
          y: 122 + i * 170,
          size: 13,
          colour: DARK,
        }),
        { x: 86, y: 250 + i * 170, width: 453, height: 1, colour: PALE },
      ]).flat(),
      { text: String(page), x: 290, y: 810, size: 12, colour: DARK },
    ],
  };
}

/** Two pages side by side, as the store shows them. */
export function spreadOf(file: StudyFile, page: number): Sheet {
  const [left, right] = [sheetOf(file, page), sheetOf(file, page + 1)];
  // Three gaps, at the left, between the pages and at the right, make the width 1262.
  const [gap, width] = [24, 595 * 2 + 24 * 3];
  // White sheets are needed because the pages from sheetOf bring no background. They lie at x 24
  // and 643, the same offsets by which the marks are moved, so a change to one must be made to
  // both.
  const paper = (x: number): Mark => ({ x, y: gap, width: 595, height: 842, colour: '#ffffff' });
  const moved = (marks: Mark[], by: number) =>
    marks.map((mark) => ({ ...mark, x: mark.x + by, y: mark.y + gap }));
  return {
    width,
    height: 842 + gap * 2,
    marks: [
      { x: 0, y: 0, width, height: 842 + gap * 2, colour: '#e9ecef' },
      paper(gap),
      ...moved(left.marks, gap),
      paper(gap * 2 + 595),
      ...moved(right.marks, gap * 2 + 595),
    ],
  };
}
