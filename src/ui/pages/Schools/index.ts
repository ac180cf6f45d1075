export type { ChosenUniversity, SelectUniversityResult } from './university/choice';
