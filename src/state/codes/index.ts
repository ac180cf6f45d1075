export {
  loadLearningContentCode,
  useAcademySubjects,
  useMissingCodes,
  useSystemCode,
} from './useSystemCode';
