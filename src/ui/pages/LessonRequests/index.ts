export { LessonRequestDetail } from './Body/LessonRequestDetail';
export { isOpen, shared } from './changes';
