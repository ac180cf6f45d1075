export { loadLearningContentCode, useAcademySubjects, useSystemCode } from './useSystemCode';
