import type { CommonCode } from '@/records/codes';

export { departmentMajors } from './departmentMajors';
export { searchByName } from './search';
export { commonCodeVersion } from './version';

/** The built-in table, kept out of the first script bundle of the browser build. */
export async function loadCommonCode(): Promise<CommonCode> {
  const { DefaultCommonCode } = await import('./DefaultCommonCode');
  return DefaultCommonCode;
}
