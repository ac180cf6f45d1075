import { screen } from '@/platform/navigation';

import type * as Params from './params';

/** Forms and choices that hand what they were filled with to the page beneath them. */
export const introductionFormRoutes = {
  LessonTutorUniversityFormPage: screen<Params.TutorUniversityParams>(
    'standard',
    () => import('./University/LessonTutorUniversityFormPage'),
  ),
  LessonTutorSchoolFormPage: screen<Params.TutorSchoolParams>(
    'standard',
    () => import('./Schools/LessonTutorSchoolFormPage'),
  ),
  LessonTutorPassHandwritingFormPage: screen<Params.TutorPassNoteParams>(
    'standard',
    () => import('./Story/LessonTutorPassHandwritingFormPage'),
  ),
  LessonTutorAvailableDocumentFormPage: screen<Params.TutorDocumentParams>(
    'standard',
    () => import('./Story/LessonTutorAvailableDocumentFormPage'),
  ),
  LessonMatchingCareerFormPage: screen<Params.MatchingCareerParams>(
    'standard',
    () => import('./Careers/LessonMatchingCareerFormPage'),
  ),
  LessonCareerFormPage: screen<Params.CareerParams>(
    'standard',
    () => import('./Careers/LessonCareerFormPage'),
  ),
  SearchSingleSubjectPage: screen<Params.SearchSingleSubjectParams>(
    'standard',
    () => import('./Subjects/SearchSingleSubjectPage'),
  ),
  RegisterSubjectPage: screen<Params.RegisterSubjectParams>(
    'single',
    () => import('./Subjects/RegisterSubjectPage'),
  ),
  SelectUniversityGradePage: screen<Params.UniversityGradeParams>(
    'standard',
    () => import('./Update/SelectUniversityGradePage'),
  ),
};

/** The way on for tutors whose university was once free text. */
export const universityUpdateRoutes = {
  UpdateNewUniversityInfoPage: screen(
    'forced',
    () => import('./Update/UpdateNewUniversityInfoPage'),
    { title: '대학정보 다시 등록하기' },
  ),
  SelectUniversityInfoPage: screen<Params.UniversityInfoParams>(
    'standard',
    () => import('./Update/SelectUniversityInfoPage'),
  ),
};
