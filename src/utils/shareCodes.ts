import type { Id } from './ids';

type MaybeId = Id | null | undefined;

const code = (userId: MaybeId, build: (id: string) => string) =>
  userId ? build(String(userId)).toUpperCase() : '';

/** Marks the link by which tutors share their own introduction. */
export const generateShareMyTutorItemCode = (userId: MaybeId) =>
  code(userId, (id) => `${id.slice(0, 4)}M7T${id.slice(4, 6)}`);

/** Marks the link by which others share a tutor's introduction. */
export const generateShareTutorItemCode = (userId: MaybeId) =>
  code(userId, (id) => `${id.slice(0, 2)}S4T${id.slice(2, 4)}R9LK${id.slice(4, 6)}`);
