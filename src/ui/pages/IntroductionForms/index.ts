export type { TutorSchools } from './params';
