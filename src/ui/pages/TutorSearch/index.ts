export { default as SearchLessonTutorPage } from './SearchLessonTutorPage';
