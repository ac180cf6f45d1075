import type { LearningContentFile } from '@/records/learningContent';

/** Files from an answer for nobody in particular: it says nothing of what the member has done. */
export const toldToAnybody = (files: LearningContentFile[]): LearningContentFile[] =>
  files.map(({ userFile: _, ...file }) => file);
