/*
 * Holds the rules for choosing categories and their parts, as pure functions that return a new
 * selection. An entry without parts means the whole category, an entry with parts means just
 * those, and no entry means that nothing of it is chosen. Both toggles look at the ticks first and
 * then write through replace, which keeps an existing entry in its place and adds a new one at the
 * end.
 */
import type { LearningContentCategory } from '@/records/codes';
import type { LearningContentCategorySelection } from '@/records/learningContent';

export type Selection = readonly LearningContentCategorySelection[];
type Part = Pick<LearningContentCategory, 'id' | 'name'>;

const partOf = ({ id, name }: Part) => ({ id, name });
const entryOf = (selection: Selection, { id }: Part) => selection.find((entry) => entry.id === id);

/** A category without a list of parts is chosen whole. */
export const isWhole = (selection: Selection, main: Part) => {
  const entry = entryOf(selection, main);
  return !!entry && !entry.categories?.length;
};

/**
 * All parts of a whole category count as ticked, which lets togglePart take a single one back out
 * of it.
 */
export const isPartTicked = (selection: Selection, main: Part, part: Part) =>
  isWhole(selection, main) ||
  !!entryOf(selection, main)?.categories?.some(({ id }) => id === part.id);

/**
 * Undefined categories store the category whole, an empty list removes its entry, and a filled
 * list stores those parts.
 */
function replace(selection: Selection, main: Part, categories?: Part[]): Selection {
  if (categories?.length === 0) return selection.filter(({ id }) => id !== main.id);
  const entry = { ...partOf(main), ...(categories && { categories: categories.map(partOf) }) };
  return entryOf(selection, main)
    ? selection.map((one) => (one.id === main.id ? entry : one))
    : [...selection, entry];
}

/**
 * Choosing the whole drops the parts that were chosen before.
 */
export const toggleMain = (selection: Selection, main: Part) =>
  replace(selection, main, isWhole(selection, main) ? [] : undefined);

/** The part just ticked stands first; with the last one the category is chosen whole. */
export function togglePart(selection: Selection, main: LearningContentCategory, part: Part) {
  const { categories: parts = [] } = main;
  // Follows the order of the category, not that of the ticks: with 1 chosen whole, taking back 12
  // leaves 11 and 13.
  const others = parts.filter((one) => one.id !== part.id && isPartTicked(selection, main, one));
  if (isPartTicked(selection, main, part)) return replace(selection, main, others);
  // Of three parts, two others and this one make 3, so no list is stored and the entry becomes
  // whole.
  const isLast = others.length + 1 === parts.length;
  return replace(selection, main, isLast ? undefined : [part, ...others]);
}

/** Each choice by itself, as a chip names it. */
export const chipsOf = (selection: Selection) =>
  selection.flatMap(({ id, name, categories }) =>
    (categories?.length ? categories : [{ id, name: `${name} 전체` }]).flatMap((chosen) =>
      chosen.id === undefined ? [] : { code: chosen.id, name: chosen.name ?? '' },
    ),
  );

export const withoutChip = (selection: Selection, code: number): Selection =>
  selection.flatMap((entry) => {
    const categories = entry.categories?.filter(({ id }) => id !== code);
    // An entry with parts goes with its last part; a whole one goes when the code is its own id.
    const isGone = entry.categories?.length ? !categories?.length : entry.id === code;
    return isGone ? [] : { ...entry, categories };
  });
