import type { LearningContentFile } from '@/records/learningContent';

type Kind = Pick<LearningContentFile, 'type' | 'price'>;

/** Open to members of the first level and above, whatever it costs. */
export const isForMembers = ({ type }: Kind) => !!type?.includes('membership');

/** Taken at no cost, but taken: from then on it counts as bought. */
export const isFree = (file: Kind) =>
  !isForMembers(file) && (file.type === 'free' || file.price === 0);

/** open: can be read and kept; closed: needs another level; onSale: waits to be bought. */
export type FileAccess = 'open' | 'closed' | 'onSale';

/** What a member of a level may do with a file; a level that is not known counts as none. */
export function accessOf(file: LearningContentFile, level = 0): FileAccess {
  if (file.userFile?.isPurchased || isFree(file)) return 'open';
  if (isForMembers(file)) return level > 0 ? 'open' : 'closed';
  return 'onSale';
}
