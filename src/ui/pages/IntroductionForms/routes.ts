import { screen } from '@/platform/navigation';

import type * as Params from './params';

/** Forms and choices that hand what they were filled with to the page beneath them. */
export const introductionFormRoutes = {
  LessonTutorUniversityFormPage: screen<Params.TutorUniversityParams>(
    'standard',
    () => import('./University/LessonTutorUniversityFormPage'),
    { needsOpener: true },
  ),
  LessonTutorSchoolFormPage: screen<Params.TutorSchoolParams>(
    'standard',
    () => import('./Schools/LessonTutorSchoolFormPage'),
    { needsOpener: true },
  ),
  LessonTutorPassHandwritingFormPage: screen<Params.TutorPassNoteParams>(
    'standard',
    () => import('./Story/LessonTutorPassHandwritingFormPage'),
    { needsOpener: true },
  ),
  LessonTutorAvailableDocumentFormPage: screen<Params.TutorDocumentParams>(
    'standard',
    () => import('./Story/LessonTutorAvailableDocumentFormPage'),
    { needsOpener: true },
  ),
  LessonMatchingCareerFormPage: screen<Params.MatchingCareerParams>(
    'standard',
    () => import('./Careers/LessonMatchingCareerFormPage'),
    { needsOpener: true },
  ),
  LessonCareerFormPage: screen<Params.CareerParams>(
    'standard',
    () => import('./Careers/LessonCareerFormPage'),
    { needsOpener: true },
  ),
  SearchSingleSubjectPage: screen<Params.SearchSingleSubjectParams>(
    'standard',
    () => import('./Subjects/SearchSingleSubjectPage'),
    { needsOpener: true },
  ),
  RegisterSubjectPage: screen<Params.RegisterSubjectParams>(
    'single',
    () => import('./Subjects/RegisterSubjectPage'),
    { needsOpener: true },
  ),
  SelectUniversityGradePage: screen<Params.UniversityGradeParams>(
    'standard',
    () => import('./Update/SelectUniversityGradePage'),
    { needsOpener: true },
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
    { needsOpener: true },
  ),
};
