export { toFilterCodes } from './filterCodes';
export { useSystemCode } from './useSystemCode';
