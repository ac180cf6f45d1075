/*
 * Translates between a stored post and the form that edits it. `startForm` turns rows with an `id`
 * into items with a `code`, and `toPost` turns them back and empties what the board does not have.
 * `unchangedPost` chains the two, which gives a baseline in the same shape as a sent post. The
 * rules of a board come from `boardOf`, which falls back to a plain board where none is given.
 */
import type { CommunityItem, CommunityType, UploadFile } from '@/records/community';
import { Parser } from '@/utils/Parser';

import type { PostFilter } from '../Boards/postFilter';
import { boardOf } from '../shared/boards';

export interface PostForm extends PostFilter {
  title: string;
  ment: string;
  images: UploadFile[];
  authOnly?: boolean;
}

/**
 * Inclusive: a title of 50 letters passes, one of 51 does not.
 */
export const LONGEST_TITLE = 50;

const toItems = <Code extends string | number>(rows: { id: Code; name?: string }[] = []) =>
  rows.map(({ id, name = '' }) => ({ code: id, name }));
/**
 * An item without a code has no row to point to and is dropped. The check is for undefined, so a
 * code of 0 is kept.
 */
const toRows = <Code extends string | number>(items: { code?: Code; name: string }[] = []) =>
  items.flatMap(({ code, name }) => (code === undefined ? [] : [{ id: code, name }]));

/** With which the form opens: empty, or with a post that is to be changed. */
export const startForm = (post: CommunityItem = {}): Omit<PostForm, 'images'> => ({
  title: post.title ?? '',
  ment: Parser.escapeCharacters(post.ment),
  categories: toItems(post.categories),
  subjects: toItems(post.subjects?.map(({ id, name }) => ({ id: String(id), name }))),
  lessonGrades: toItems(post.grades),
  authOnly: post.authOnly,
});

/**
 * On the mentoring board "왜요?" has its text and needs no title, but stays incomplete until a topic
 * is chosen, because `topics` is "one" there.
 */
export function isComplete(form: PostForm, board?: CommunityType): boolean {
  const { title, ment, images, categories } = form;
  const { hasTitles, topics } = boardOf(board);
  // Blanks do not make a title, yet they count towards its length, as only the first check trims.
  const isTitled = Parser.Trim(title) !== '' && title.length <= LONGEST_TITLE;
  // Pictures can stand in for the text, but for neither the title nor the topic where the board
  // asks for them.
  return (
    (Parser.Trim(ment) !== '' || images.length > 0) &&
    (isTitled || !hasTitles) &&
    (!!categories?.length || topics === 'none')
  );
}

/** What the form would send of a post that nobody has changed in it. */
export const unchangedPost = (post: CommunityItem = {}, board?: CommunityType) =>
  toPost({ ...startForm(post), images: post.images ?? [] }, board);

/** What the server gets of the form. */
export const toPost = (form: PostForm, board?: CommunityType): CommunityItem => ({
  type: board,
  title: boardOf(board).hasTitles ? form.title : '',
  ment: form.ment,
  images: form.images,
  categories: toRows(form.categories),
  subjects: toRows(form.subjects),
  grades: toRows(form.lessonGrades),
  authOnly: boardOf(board).isAmongTutors ? form.authOnly : undefined,
});
