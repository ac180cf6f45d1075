export { ProfileView } from './Body/ProfileView';
export { TutorFigures } from './Body/TutorFigures';
export { LessonCareerTab } from './Careers/LessonCareerTab';
export { LessonMatchingCareerTab } from './Careers/LessonMatchingCareerTab';
export { ReviewAndReputationTab } from './Reviews/ReviewAndReputationTab';
