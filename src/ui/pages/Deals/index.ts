export { LessonMatchingHistoryListTab } from './MyLessons/LessonMatchingHistoryListTab';
