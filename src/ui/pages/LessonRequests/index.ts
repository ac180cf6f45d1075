export { LessonRequestDetail } from './Body/LessonRequestDetail';
