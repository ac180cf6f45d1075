import type { University, UniversityMajor } from '@/records/codes';

/**
 * The major of every department, for lists that can tell it without building their departments.
 * Kept apart from the lists, which a browser loads later.
 */
export const departmentMajors = new WeakMap<University[], () => UniversityMajor[]>();
