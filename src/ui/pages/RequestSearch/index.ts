export { default as SearchLessonRequestPage } from './SearchLessonRequestPage';
