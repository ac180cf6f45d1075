/*
 * Compares posts, replies, files and categories by the fields that matter to a list, not by
 * reference. Two small builders make the comparers: one checks named fields, the other walks two
 * lists in step. `areCommunityItemsEqual` joins them, and the treatment of absent values differs
 * from level to level.
 */
import type {
  CommunityCategory,
  CommunityItem,
  CommunityMarks,
  CommunityReply,
  UploadFile,
} from '@/records/community';

type List<Item> = readonly Item[] | null | undefined;

/**
 * Uses `===`, so it suits plain values only: objects or arrays would be compared by reference. An
 * absent field differs from one that is false.
 */
const sameFields =
  <Item>(...fields: (keyof Item)[]) =>
  (a: Item, b: Item) =>
    fields.every((field) => a[field] === b[field]);

/** Absent lists are never equal, not even to each other. */
const sameLists =
  <Item>(sameItems: (a: Item, b: Item) => boolean) =>
  (a: List<Item>, b: List<Item>) =>
    !!a && !!b && a.length === b.length && a.every((item, index) => sameItems(item, b[index]));

/**
 * The order counts: the same files in another order are unequal.
 */
export const areUploadFilesEqual = sameLists(
  sameFields<UploadFile>(
    'id',
    'uploadedAt',
    'fileType',
    'filePath',
    'fileName',
    'fileUrl',
    'fileData',
  ),
);

export const areCommunityCategoriesEqual = sameLists(
  sameFields<CommunityCategory>('type', 'id', 'name', 'placeholder'),
);

const sameMarkFields = sameFields<CommunityMarks>('isAlarm', 'isLike', 'isScrap');
const sameReplyFields = sameFields<CommunityReply>('ment', 'createdAt', 'likeCount', 'isMyLike');

/**
 * A reply without an `images` list is unequal even to itself, while two empty lists are equal.
 */
const sameReplies = sameLists<CommunityReply>(
  (a, b) => !!a && !!b && sameReplyFields(a, b) && areUploadFilesEqual(a.images, b.images),
);

/**
 * Two absent lists are settled here, since `sameReplies` would call them different. If just one is
 * absent the result is false.
 */
export const areCommunityRepliesEqual = (a: List<CommunityReply>, b: List<CommunityReply>) =>
  (!a && !b) || sameReplies(a, b);

/**
 * A change in a field that is not named here goes unnoticed, so a field that rows begin to show
 * has to be added.
 */
const sameItemFields = sameFields<CommunityItem>(
  'title',
  'ment',
  'createdAt',
  'viewCount',
  'isMyLike',
  'likeCount',
  'replyCount',
  'tag',
);

/** Whether a post's list can keep its row; where one of the two is missing nothing has changed. */
export function areCommunityItemsEqual(
  a: CommunityItem | null | undefined,
  b: CommunityItem | null | undefined,
): boolean {
  if (!a || !b) return true;
  return (
    sameItemFields(a, b) &&
    !!a.my &&
    !!b.my &&
    sameMarkFields(a.my, b.my) &&
    areCommunityCategoriesEqual(a.categories, b.categories) &&
    areCommunityRepliesEqual(a.replies, b.replies) &&
    areUploadFilesEqual(a.images, b.images)
  );
}
