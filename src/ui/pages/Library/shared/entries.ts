import type { LearningContentCategory } from '@/records/codes';
import type { SizedImageProps } from '@/ui/components/images/SizedImage';
import { AppAssets } from '@/theme/assets';

import type { LibraryEntry } from '../params';

const MEMBERSHIP = 4;

export const home: LibraryEntry = { name: '학습자료 홈' };
export const my: LibraryEntry = { type: 'my', name: '내 자료실' };
export const popular: LibraryEntry = { type: 'popular', name: '인기' };
export const review: LibraryEntry = { type: 'review', name: '후기' };
export const suggestion: LibraryEntry = { type: 'suggestion', name: '건의사항' };

/** The places of the store, in the order of its grid. */
export function entriesOf(
  categories: readonly LearningContentCategory[],
  isTutor: boolean,
): LibraryEntry[] {
  const shelves = categories.map((category) => ({
    ...category,
    type: category.id === MEMBERSHIP ? 'membership' : undefined,
  }));
  return isTutor
    ? [home, popular, ...shelves.slice(0, 3), my, ...shelves.slice(3), review]
    : [my, popular, ...shelves, review, suggestion];
}

/** Tells entries apart; those of the app's own have no id. */
export const keyOf = ({ type, id }: LibraryEntry) => type ?? id ?? 'home';

const pictures = AppAssets.images.category;

const pictureOf: Record<string, () => SizedImageProps['source']> = {
  '학습자료 홈': () => pictures.home,
  '내 자료실': () => pictures.my,
  인기: () => pictures.popular,
  고등: () => pictures.high,
  중등: () => pictures.middle,
  초등: () => pictures.elementary,
  입시: () => pictures.menu_folder,
  '학평/모평': () => pictures.test,
  멤버십전용: () => pictures.membership,
  후기: () => pictures.review,
  건의사항: () => pictures.idea,
};

export const getCategoryImage = (name = '') =>
  Object.hasOwn(pictureOf, name) ? pictureOf[name]() : undefined;
