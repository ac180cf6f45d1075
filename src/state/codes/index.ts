export { loadLearningContentCode, useSystemCode } from './useSystemCode';
