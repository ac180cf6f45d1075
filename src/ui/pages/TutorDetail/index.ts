export { KeptDocument } from './Body/KeptDocument';
export { ProfileView } from './Body/ProfileView';
export { PublishedVideos } from './Body/PublishedVideos';
export { TutorFigures } from './Body/TutorFigures';
export { LessonCareerTab } from './Careers/LessonCareerTab';
export { LessonMatchingCareerTab } from './Careers/LessonMatchingCareerTab';
export { ReviewAndReputationTab } from './Reviews/ReviewAndReputationTab';
