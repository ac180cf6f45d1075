/*
 * Ties the page names of this feature to their screens. An entry names the kind of presentation, a
 * loader that imports the page's module when it is called, and in some cases options such as
 * needsOpener or takesPhotos. The type argument of screen fixes the parameters that a page is
 * opened with. Callers reach a page by its key, as the landing of a notice does when it opens
 * MyLessonTutorDetailPage.
 */
import { screen } from '@/platform/navigation';

import type * as Params from './params';

/**
 * The keys are what navigate is called with, so a renamed key must change at its callers too. A
 * form that hands its result to the page beneath it can't work alone, which is why such entries
 * carry needsOpener. MyLessonTutorDetailPage allows undefined beside its parameters, so it can be
 * opened without any. The import paths stay written out inside the arrow functions: a bundler
 * can't follow a computed path, and a static import would load the pages along with this table.
 */
export const myIntroductionRoutes = {
  MyLessonTutorDetailPage: screen<Params.MyLessonTutorDetailParams | undefined>(
    'standard',
    () => import('./Page/MyLessonTutorDetailPage'),
    { news: ['detail'] },
  ),
  LessonPayPriceFormPage: screen<Params.LessonPayPriceFormParams>(
    'standard',
    () => import('./Forms/LessonPayPriceFormPage'),
    { needsOpener: true },
  ),
  SelectMultipleCityForPriorityPage: screen<Params.PriorityRegionsParams>(
    'standard',
    () => import('./ClassInformation/SelectMultipleCityForPriorityPage'),
    { needsOpener: true },
  ),
  ManageClassInformationVideoPage: screen(
    'single',
    () => import('./Videos/ManageClassInformationVideoPage'),
  ),
  ConfirmLinkUseModal: screen<Params.ConfirmLinkUseParams>(
    'modal',
    () => import('./Videos/ConfirmLinkUseModal'),
  ),
  NeedTutorIntroductionModal: screen('modal', () => import('./Prompts/NeedTutorIntroductionModal')),
  BusinessAuthDocCertiGuideModal: screen(
    'modal',
    () => import('./Prompts/BusinessAuthDocCertiGuideModal'),
  ),

  // Forms and choices hand what they were filled with to the page beneath them.
  LessonTutorUniversityFormPage: screen<Params.TutorUniversityParams>(
    'standard',
    () => import('./Forms/University/LessonTutorUniversityFormPage'),
    { needsOpener: true },
  ),
  LessonTutorSchoolFormPage: screen<Params.TutorSchoolParams>(
    'standard',
    () => import('./Forms/Schools/LessonTutorSchoolFormPage'),
    { needsOpener: true, takesPhotos: true },
  ),
  LessonTutorPassHandwritingFormPage: screen<Params.TutorPassNoteParams>(
    'standard',
    () => import('./Forms/PassNote/LessonTutorPassHandwritingFormPage'),
    { needsOpener: true },
  ),
  LessonTutorAvailableDocumentFormPage: screen<Params.TutorDocumentParams>(
    'standard',
    () => import('./Forms/LessonTutorAvailableDocumentFormPage'),
    { needsOpener: true },
  ),
  LessonMatchingCareerFormPage: screen<Params.MatchingCareerParams>(
    'standard',
    () => import('./Forms/Careers/LessonMatchingCareerFormPage'),
    { needsOpener: true, takesPhotos: true },
  ),
  LessonCareerFormPage: screen<Params.CareerParams>(
    'standard',
    () => import('./Forms/Careers/LessonCareerFormPage'),
    { needsOpener: true, takesPhotos: true },
  ),
  SearchSingleSubjectPage: screen<Params.SearchSingleSubjectParams>(
    'standard',
    () => import('./Forms/Subjects/SearchSingleSubjectPage'),
    { needsOpener: true },
  ),
  RegisterSubjectPage: screen<Params.RegisterSubjectParams>(
    'single',
    () => import('./Forms/Subjects/RegisterSubjectPage'),
    { needsOpener: true },
  ),
  SelectUniversityGradePage: screen<Params.UniversityGradeParams>(
    'standard',
    () => import('./Forms/UniversityUpdate/SelectUniversityGradePage'),
    { needsOpener: true },
  ),

  // The way on for tutors whose university was once free text.
  UpdateNewUniversityInfoPage: screen(
    'forced',
    () => import('./Forms/UniversityUpdate/UpdateNewUniversityInfoPage'),
    { title: '대학정보 다시 등록하기' },
  ),
  SelectUniversityInfoPage: screen<Params.UniversityInfoParams>(
    'standard',
    () => import('./Forms/UniversityUpdate/SelectUniversityInfoPage'),
    { needsOpener: true },
  ),
};
